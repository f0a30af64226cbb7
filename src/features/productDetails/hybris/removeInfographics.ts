import { ConfigHelper } from '@/config/ConfigHelper';

/** Leaves out the pictures that the configuration names as infographics. */
export function removeInfographics<Image>(images: readonly Image[]): Image[] {
  const { startIndex, deleteCount } = ConfigHelper.infoGraphicImageRemove();
  // The configuration counts from 1.
  const first = startIndex - 1;
  return images.filter((_, index) => index < first || index >= first + deleteCount);
}
