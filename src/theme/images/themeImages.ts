import type { ImageNames } from '../fallbacks/images';
import { ThemeService } from '../ThemeService';
import type { Picture } from './Picture';
import { pictureAt } from './pictures';

/** The concept's own picture of something, if it has one. */
export function themePicture(key: keyof ImageNames): Picture | undefined {
  const name = ThemeService.getImages()[key];
  return name ? pictureAt(`img/${name}`) : undefined;
}
