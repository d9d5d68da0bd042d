/** The operator answered with something that the app can't use. Asking again would bring the same. */
export class UnreadableAnswerError extends Error {
  override name = 'UnreadableAnswerError';
}
