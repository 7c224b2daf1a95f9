/** Phones have the fonts from the build. */
export const loadFonts = (): void => {};
