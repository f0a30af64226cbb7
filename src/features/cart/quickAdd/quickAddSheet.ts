import type { ComponentType } from 'react';
import type { ListFacts } from '@/features/listing/listingTracker';
import type { SearchProduct } from '@/models/SearchProduct';
import { providedLater } from '@/utils/providedLater';

/** What went into the basket. */
interface QuicklyAdded {
  code: string;
  name: string;
  picture: string;
  /** Colour and size. */
  choice: string;
  price: number;
}

export interface QuickAddProps {
  /** What was pressed. */
  product: SearchProduct;
  list: ListFacts;
  /** What the service that has recommended it hears of the add. */
  vueRecoInfo?: Record<string, unknown>;
  onAdded?: () => void;
  /** There is something to choose, and the sheet shows it. */
  onOpened?: () => void;
  /** Tells the shopper of the add, in place of the usual notice. */
  tell?: (added: QuicklyAdded) => void;
  /** The shopper is done, with or without it. */
  onClose: () => void;
  /** False once the shopper has pressed another product or gone on: then nothing opens any more. */
  mayOpen?: () => boolean;
}

/** The sheet that puts a listed product into the basket. It belongs to the product page, which lies above. */
export const quickAddSheet =
  providedLater<() => Promise<{ AddToBasketModal: ComponentType<QuickAddProps> }>>();
