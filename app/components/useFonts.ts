/** Phones have the text fonts from the build. */
export const useFonts = () => true;
