/** An element without a size isn't on the screen at all. */
export const isElementFullyInsideScreen = (
  width: number,
  height: number,
  left: number,
  top: number,
  windowWidth: number,
  windowHeight: number,
) =>
  width > 0 &&
  height > 0 &&
  left >= 0 &&
  top >= 0 &&
  left + width <= windowWidth &&
  top + height <= windowHeight;
