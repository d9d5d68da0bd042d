import type * as phone from './choosePhoto';
import { toPhotoAddress } from './toPhotoAddress';

/** Its field stands outside the screen, which may go while the browser's own chooser covers the page. */
export const choosePhoto: typeof phone.choosePhoto = () => {
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept: 'image/*', hidden: true });
  document.body.append(field);
  const choice = new Promise<string | undefined>((resolve) => {
    field.onchange = () => resolve(field.files?.[0] && toPhotoAddress(field.files[0]));
    field.oncancel = () => resolve(undefined);
  });
  field.click();
  return choice.finally(() => field.remove());
};
