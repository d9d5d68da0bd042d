/** How far the touch area, or the padding, reaches on each side. */
export const insets = {
  all: (size: number) => insets.symmetric(size, size),
  symmetric: (vertical: number, horizontal: number) => ({
    top: vertical,
    bottom: vertical,
    left: horizontal,
    right: horizontal,
  }),
};
