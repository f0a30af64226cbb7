import type { ComponentType } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { providedLater } from '@/utils/providedLater';
import type { ListFacts } from './listingTracker';

export interface QuickAddProps {
  /** What was pressed. */
  product: SearchProduct;
  list: ListFacts;
  /** The shopper is done, with or without it. */
  onClose: () => void;
}

/** The sheet that puts a listed product into the basket. It belongs to the product page, which lies above. */
export const quickAddSheet =
  providedLater<() => Promise<{ AddToBasketModal: ComponentType<QuickAddProps> }>>();
