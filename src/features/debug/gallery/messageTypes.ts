/**
 * The four kinds of message, as literals for deriving a type.
 */
export const messageTypes = ['info', 'valid', 'warning', 'error'] as const;
