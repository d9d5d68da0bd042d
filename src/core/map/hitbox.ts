/** A press counts only for what is drawn right under it. */
export const hitboxCoveringIconOnly = { width: 1, height: 1 };
