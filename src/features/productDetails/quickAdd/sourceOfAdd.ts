import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';

const { cartReco, deptReco } = GACustomDimensionKey;
const PAGES: Partial<Record<string, string>> = { [cartReco]: 'BasketScreen', [deptReco]: 'HomeScreen' };

/** Name of the page in reports of a failed add. Rails name their page, all others are listings. */
export const sourceOfAdd = ({ listType }: QuickAddProps['list'], listing: string): string =>
  PAGES[listType] ?? listing;
