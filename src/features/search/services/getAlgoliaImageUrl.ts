import { ConfigHelper } from '@/config/ConfigHelper';

/** A place in which pictures are shown, each with a size of its own. */
type Place = keyof ReturnType<typeof ConfigHelper.getAlgoliaConfig>['imageDimensions'];

/** The picture in the size that its place needs, whatever size its address names. */
export function getAlgoliaImageUrl(address: string | undefined, place: Place): string {
  if (!address) return '';
  const size = ConfigHelper.getAlgoliaConfig().imageDimensions[place] ?? '';
  return `${address.split('?')[0]}?fmt=auto&sm=c${size}`;
}
