import { File } from 'expo-file-system';
import { renderPicture } from './renderPicture';

/** For those without a camera. They pick a picture of any kind and name, and get a JPEG of it. Fails when it can't be read. */
export async function choosePhoto(): Promise<string | undefined> {
  const { result: picture } = await File.pickFileAsync({ mimeTypes: ['image/*'] });
  if (!picture) return undefined;
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const photo = await renderPicture(ImageManipulator.manipulate(picture.uri));
  return (await photo.saveAsync({ format: SaveFormat.JPEG })).uri;
}
