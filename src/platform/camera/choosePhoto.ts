import { File } from 'expo-file-system';

/** For those whose camera doesn't start. They pick a picture of any kind and name, and get a JPEG of it. */
export async function choosePhoto(): Promise<string | undefined> {
  const { result: picture } = await File.pickFileAsync({ mimeTypes: ['image/*'] });
  if (!picture) return undefined;
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const photo = await ImageManipulator.manipulate(picture.uri).renderAsync();
  return (await photo.saveAsync({ format: SaveFormat.JPEG })).uri;
}
