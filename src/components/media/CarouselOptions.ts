import type { ReactNode } from 'react';

export interface CarouselOptions<Item = unknown> {
  data?: readonly Item[];
  renderItem?: (item: Item, index: number) => ReactNode;
  /** Width of an item: the carousel stops at multiples of it. */
  childWidth: number;
  childHeight?: number;
  /** Advances automatically. */
  autoScroll?: boolean;
  /** Milliseconds between two automatic steps. */
  delayTime?: number;
  /** Continues from the last item to the first. */
  loop?: boolean;
  /** Gets the index at which the carousel has stopped. */
  onSnapToItem?: (index: number) => void;
  showPagination?: boolean;
  /** "2 / 5" in place of dots. */
  numberPaginationEnabled?: boolean;
  /** The product page's design, with a bar that shows the position. */
  isEnhancedSimplifiedPDP?: boolean;
}
