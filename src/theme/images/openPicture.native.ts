import { Image } from 'react-native';
import type { Picture } from './Picture';
import { pictureFiles } from './pictureFiles';

/** The files have three pixels for each point, so the size in points is stored with them. */
export const openPicture = (path: string, width: number, height: number): Picture => ({
  ...Image.resolveAssetSource(pictureFiles[path]()),
  width,
  height,
});
