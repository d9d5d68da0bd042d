import { renderPicture } from './renderPicture';

interface Limits {
  /** Of the longer side, in pixels. A smaller picture keeps its size. */
  maxSize: number;
  /** From 0 to 1. */
  quality?: number;
}

/** The picture as a JPEG in bare base64. Fails when it can't be read. */
export async function shrinkPhoto(path: string, { maxSize, quality = 0.8 }: Limits) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const photo = await renderPicture(ImageManipulator.manipulate(path));
  const { width, height } = photo;
  const size = width > height ? { width: Math.min(width, maxSize) } : { height: Math.min(height, maxSize) };
  const smaller = await renderPicture(ImageManipulator.manipulate(photo).resize(size));
  const { base64 } = await smaller.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
  if (!base64) throw new Error('The photo is empty');
  return base64;
}
