import { createContext, useContext } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';

/** Facts and actions that widgets get from their screen. */
export interface PageFacts {
  /** Opens a link. `more` is handed to its page. */
  openLink: (url: string, more?: object) => void;
  screenName?: string;
  /** Names of the page in banner analytics. */
  categoryName?: string;
  actionName?: string;
  pageType?: string;
  /** Category of the listing that the content is shown above. */
  clpPagePath?: string;
  isCategoryPage?: boolean;
  /** Width of the page, where it doesn't fill the screen. */
  width?: number;
  pageInfoGa4?: { listId: string; listName: string; listType: string; listQuery?: string };
}

export const PageContext = createContext<PageFacts>({ openLink: () => {} });
export const usePage = (): PageFacts => useContext(PageContext);

/** Products by code. Separate from the page's facts, so that only rails are drawn again when products arrive. */
export const ProductsContext = createContext<ReadonlyMap<string, SearchProduct> | undefined>(undefined);
