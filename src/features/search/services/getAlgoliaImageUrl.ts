import { ConfigHelper } from '@/config/ConfigHelper';
import { ImageParams } from '@/utils/constants/catalogue';
import { IAlgoliaImageType } from './imageTypes';

type Dimension = keyof ReturnType<typeof ConfigHelper.getAlgoliaConfig>['imageDimensions'];

const DIMENSIONS: Partial<Record<IAlgoliaImageType, Dimension>> = {
  [IAlgoliaImageType.imageSquare]: 'imageSquare',
  [IAlgoliaImageType.imageLandscape]: 'imageLandscape',
  [IAlgoliaImageType.imagePortrait]: 'imagePortrait',
  [IAlgoliaImageType.imagePortraitAlternative]: 'imagePortraitAlternative',
  [IAlgoliaImageType.productRails]: 'productRails',
  [IAlgoliaImageType.searchtTopProducts]: 'searchtTopProducts',
};

/** The picture in the size that its place needs. */
export function getAlgoliaImageUrl(address: string | undefined, kind: IAlgoliaImageType): string {
  if (!address) return '';
  const dimension = DIMENSIONS[kind];
  const size = dimension ? ConfigHelper.getAlgoliaConfig().imageDimensions[dimension] : '';
  return `${address}?${ImageParams.imageSizeSuffixVoltari}${size ?? ''}`;
}
