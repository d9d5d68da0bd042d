import type { ImageManipulatorContext } from 'expo-image-manipulator';

/** Android gives up the work as soon as the script has lost hold of it. */
export async function renderPicture(work: ImageManipulatorContext) {
  const picture = await work.renderAsync();
  work.release();
  return picture;
}
