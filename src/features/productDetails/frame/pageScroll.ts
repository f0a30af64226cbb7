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
  /** Scroll position at which the bar appears; 0 shows it always. */
  navBarFrom: number;
  /** Position of the lower sections; 0 until they have been measured. */
  bottomFrom: number;
}

/** The lowest scroll position at which the bar appears. */
const LEAST = 120;

export function nextPageScroll(y: number, measures: PageMeasures, previous: PageScroll): PageScroll {
  const { pictureHeight, navBarFrom, bottomFrom } = measures;
  const isAbove = navBarFrom > 0 && y < navBarFrom;
  const showNavBar = navBarFrom > 0 ? !isAbove && (y > LEAST || previous.showNavBar) : previous.showNavBar;
  const next = {
    showNavBar,
    showTitle: y >= pictureHeight && !isAbove,
    isShowingBottomView: previous.isShowingBottomView || (bottomFrom > 0 && y > bottomFrom),
  };
  const isSame = (Object.keys(next) as (keyof PageScroll)[]).every((key) => next[key] === previous[key]);
  return isSame ? previous : next;
}
