import { showAlert } from '@/platform/alert';
import { copyToClipboard } from '@/platform/clipboard';

export async function setClipboard(text: string) {
  if (await copyToClipboard(text)) showAlert('Copied!', `Copied: ${text}`);
}
