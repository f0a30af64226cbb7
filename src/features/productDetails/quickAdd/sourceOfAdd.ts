import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';

const PAGES: Partial<Record<string, string>> = { cart_reco: 'BasketScreen', dept_reco: 'HomeScreen' };

/** Name of the page in reports of a failed add. Rails name their page, all others are listings. */
export const sourceOfAdd = ({ listType }: QuickAddProps['list'], listing: string): string =>
  PAGES[listType] ?? listing;
