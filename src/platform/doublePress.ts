/** A press that follows another one within this time may be the second half of a double press. */
export const DOUBLE_PRESS_MS = 300;
