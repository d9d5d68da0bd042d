/** How far a larger system font may enlarge text. */
export const MAX_FONT_SCALE = 2;
