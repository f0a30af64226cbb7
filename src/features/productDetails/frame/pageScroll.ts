import { looksSame } from '@/components/base/withLatestHandlers';

/** Height of the bar that replaces the pictures. */
export const BAR = 56;

/** Visibility of the product page's parts while it scrolls. */
export interface PageScroll {
  /** The bar has taken the place of the pictures. */
  showNavBar: boolean;
  /** True when the bar shows the product's name. */
  showTitle: boolean;
  /** The lower sections have been reached. Stays true from then on. */
  isShowingBottomView: boolean;
}

interface PageMeasures {
  pictureHeight: number;
  /** Position of the lower sections; 0 until they have been measured. */
  bottomFrom: number;
}

export function nextPageScroll(y: number, measures: PageMeasures, previous: PageScroll): PageScroll {
  const { pictureHeight, bottomFrom } = measures;
  const next = {
    showNavBar: y >= pictureHeight - BAR,
    showTitle: y >= pictureHeight,
    isShowingBottomView: previous.isShowingBottomView || (bottomFrom > 0 && y > bottomFrom),
  };
  return looksSame(next, previous) ? previous : next;
}
