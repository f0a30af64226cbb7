import { isHybris } from '@/root';

/** Labels of the classic tag manager. */
export default {
  Categories: {
    productRailAndBanners: 'Product Rail and Banners',
    ...(isHybris && { tileBlock: 'TileBlock' }),
  },
  Actions: {},
  Labels: {},
};
