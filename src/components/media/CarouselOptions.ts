import type { ReactNode } from 'react';

export interface CarouselOptions<Item = unknown> {
  data?: readonly Item[];
  renderItem?: (item: Item, index: number) => ReactNode;
  /** Width of an item: the carousel stops at multiples of it. */
  childWidth: number;
  childHeight?: number;
  /** Moves on by itself. */
  autoScroll?: boolean;
  /** Milliseconds between two steps of its own. */
  delayTime?: number;
  /** Continues from the last item to the first. */
  loop?: boolean;
  /** Gets the index at which the carousel has stopped. */
  onSnapToItem?: (index: number) => void;
  showPagination?: boolean;
  /** "2 / 5" in place of dots. */
  numberPaginationEnabled?: boolean;
  /** The form of the product page, with a bar that runs along. */
  isEnhancedSimplifiedPDP?: boolean;
}
