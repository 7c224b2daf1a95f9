/** A browser tells its unsafe edges only after the first drawing: until then it has none. */
export const windowMetrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
