/** Between two parts of a spoken label, so that the screen reader takes a breath. */
export const screenReaderPause = '\n';
