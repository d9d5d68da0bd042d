/** A phone has all of `Animated` from the start. */
export {};
