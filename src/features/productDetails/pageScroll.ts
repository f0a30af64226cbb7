/** As high as the bar that takes the place of the pictures. */
export const BAR = 56;

/** What has been scrolled into and out of view on a product's page. */
export interface PageScroll {
  /** The bar has taken the place of the pictures. */
  showNavBar: boolean;
  /** It says what the page is about. */
  showTitle: boolean;
  /** The lower sections have been reached, and stay in use from then on. */
  isShowingBottomView: boolean;
}

interface PageMeasures {
  pictureHeight: number;
  /** From here on the bar is shown; at 0 it always is. */
  navBarFrom: number;
  /** Where the lower sections begin; 0 until they have been measured. */
  bottomFrom: number;
}

/** The bar never comes sooner, however low the pictures are. */
const LEAST = 120;

export function scrolledTo(y: number, measures: PageMeasures, before: PageScroll): PageScroll {
  const { pictureHeight, navBarFrom, bottomFrom } = measures;
  const isAbove = navBarFrom > 0 && y < navBarFrom;
  const showNavBar = navBarFrom > 0 ? !isAbove && (y > LEAST || before.showNavBar) : before.showNavBar;
  const next = {
    showNavBar,
    showTitle: y >= pictureHeight && !isAbove,
    isShowingBottomView: before.isShowingBottomView || (bottomFrom > 0 && y > bottomFrom),
  };
  const isSame = (Object.keys(next) as (keyof PageScroll)[]).every((key) => next[key] === before[key]);
  return isSame ? before : next;
}
