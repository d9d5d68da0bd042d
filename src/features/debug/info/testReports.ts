export const TEST_REPORT = { name: 'DEBUG_TEST_ERROR', message: 'This is a test error' };

/** A real one, as a script's fault throws it. */
export function provokeError() {
  try {
    return ('' as unknown as Record<string, () => never>).DEBUG_TEST_ERROR!();
  } catch (error) {
    return error as TypeError;
  }
}
