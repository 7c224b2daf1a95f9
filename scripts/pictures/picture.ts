export interface Picture {
  /** In points, as the app draws it. */
  width: number;
  height: number;
  body: string;
}

export const picture = (width: number, height: number, ...body: string[]): Picture => ({
  width,
  height,
  body: body.join(''),
});
