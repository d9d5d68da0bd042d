import type * as phone from './choosePhoto';
import { toPhotoAddress } from './toPhotoAddress';

/** Its field stands outside the screen, which may go while the browser's own chooser covers the page. */
export const choosePhoto: typeof phone.choosePhoto = async () => {
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept: 'image/*', hidden: true });
  document.body.append(field);
  const choice = new Promise<File | undefined>((resolve) => {
    field.onchange = () => resolve(field.files?.[0]);
    field.oncancel = () => resolve(undefined);
  });
  field.click();
  const picture = await choice;
  field.remove();
  if (!picture) return undefined;

  const address = toPhotoAddress(picture);
  // Each browser knows other kinds of pictures.
  await Object.assign(new Image(), { src: address }).decode();
  return address;
};
