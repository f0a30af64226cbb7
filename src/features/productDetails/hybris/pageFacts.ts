import type { ProductDetail } from '@/models/ProductDetail';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { ScrollFacts } from '../hooks/useScrollTargets';
import type { useProductDetails } from './useProductDetails';

/** Props of the page's sections. Price, stock and offers always come from the variant. */
export interface PageFacts extends ScrollFacts {
  page: ReturnType<typeof useProductDetails>;
  product: ProductDetail;
  /** The chosen colour, with the chosen size in it. */
  variant: ProductDetail;
  /** The variant's price for this shopper. */
  cost: { price: number; wasPrice: number };
  /** Code of the chosen article. */
  article: string;
  isAvailable: boolean;
  canBeBought: boolean;
  navigation: AppNavigation;
  openLink: (address: string) => void;
  writeReview: () => void;
}
