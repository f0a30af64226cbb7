import type { articleSheetOf, SheetOfProduct } from '@/features/product/broadleaf/ProductSheet';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { PlaceFacts } from '../../hooks/usePlaces';
import type { BLPage } from '../useBLProductDetails';
import type { SideFacts } from '../useSideFacts';

/** What the top of the page needs; a pressed tile has told as much. */
export interface HeadFacts extends PlaceFacts {
  navigation: AppNavigation;
  page: BLPage;
  side: SideFacts;
  name: string;
  brand: string;
  price: number;
  wasPrice: number;
  /** In place of the price while the sizes differ in theirs. */
  priceRange?: string;
  rating: number;
  ratingCount: number;
  isTokenLook: boolean;
  /** The tokens' look or the one of the children's shop. */
  isRevampedLook: boolean;
}

/** The rest is about a product that is there, and about what is chosen of it now. */
export interface BodyFacts extends HeadFacts {
  choice: VariantChoice;
  /** Of the whole product. */
  sheet: SheetOfProduct;
  /** Of the chosen article; of the product until one is chosen. */
  article: ReturnType<typeof articleSheetOf>;
  sku: string;
}
