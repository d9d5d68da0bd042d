export async function copyToClipboard(text: string) {
  try {
    // Missing altogether on a page that is not secure.
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
