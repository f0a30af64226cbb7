import { isHybris } from '@/root';

export const SPACE_BETWEEN = 'space-between';
export const FLEX_START = 'flex-start';
export const SPACE_AROUND = 'space-around';

export const ViewConstants = {
  paddingStart: 20,
  undoAnimationDuration: 400,
  cartDefaultHeight: 250,
  separator: 12,
  carouselImageSize: 162,
  carouselImageSizeTrending: 90,
  colorVariantImageSize: isHybris ? 44 : 54,
  colorUnselectedBorder: isHybris ? 1 : 2,
  masonryListItemHeight: 20,
};
