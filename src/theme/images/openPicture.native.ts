import { Image } from 'react-native';
import type { Picture } from './Picture';
import { pictureFiles } from './pictureFiles';

/** The files hold three pixels a point; the size in points goes with them. */
export const openPicture = (path: string, width: number, height: number): Picture => ({
  ...Image.resolveAssetSource(pictureFiles[path]()),
  width,
  height,
});
