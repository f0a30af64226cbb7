import type { ComponentType } from 'react';
import type { ListFacts } from '@/features/listing/reports/listingTracker';
import type { SearchProduct } from '@/models/SearchProduct';
import { providedLater } from '@/utils/providedLater';

export interface AddedArticle {
  code: string;
  name: string;
  picture: string;
  /** Colour and size. */
  choice: string;
  price: number;
}

/** What the shopper has chosen in the sheet, in words. */
export interface SheetChoice {
  colour: string;
  size: string;
}

export interface QuickAddProps {
  product: SearchProduct;
  list: ListFacts;
  /** Names of the value that the shopper looks for, by option. */
  preferredOptions?: Record<string, string[]>;
  /** Facts for the service that recommended the product. */
  vueRecoInfo?: Record<string, unknown>;
  /** `choice` is missing where there was nothing to choose. */
  onAdded?: (choice?: SheetChoice) => void;
  /** Called when the sheet opens because there is something to choose. */
  onOpened?: () => void;
  /** Tells the shopper of the add, in place of the usual notice. */
  showNotice?: (added: AddedArticle) => void;
  /** Called at the end, even if nothing was added. */
  onClose: () => void;
  /** False once the shopper has pressed another product or gone on: then nothing opens any more. */
  mayOpen?: () => boolean;
}

/** The sheet for adding a listed product to the basket. It belongs to the product page, a feature above this one. */
export const quickAddSheet =
  providedLater<() => Promise<{ AddToBasketModal: ComponentType<QuickAddProps> }>>();
