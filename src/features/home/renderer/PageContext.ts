import { createContext, useContext } from 'react';
import type { CMSProductRail } from '@/models/CMSProductRail';

/** What every widget of a page needs of its screen. */
export interface PageFacts {
  /** With what its page shall know beside the address. */
  openLink: (url: string, more?: object) => void;
  /** The stack in which products and listings open. */
  stackName?: string;
  screenName?: string;
  /** The page's own words in banner analytics. */
  categoryName?: string;
  actionName?: string;
  pageType?: string;
  /** The page of a category, with its path in the listing. */
  isFromCLPPage?: boolean;
  clpPagePath?: string;
  isCategoryPage?: boolean;
  /** Of the page, where it does not fill the screen. */
  width?: number;
  pageInfoGa4?: { listId: string; listName: string; listType: string; listQuery?: string };
}

export const PageContext = createContext<PageFacts>({ openLink: () => {} });
export const usePage = (): PageFacts => useContext(PageContext);

/** By code. Apart from the page's facts, so that only rails are drawn again when the products arrive. */
export const ProductsContext = createContext<ReadonlyMap<string, CMSProductRail> | undefined>(undefined);
