import { type PropsWithChildren, useMemo } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';
import { ignoreRepeats } from '@/utils/ignoreRepeats';
import type { CMSPage } from '../models/CMSPage';
import { loadRailProducts } from '../services/railProducts';
import { PageContext, type PageFacts, ProductsContext } from './PageContext';

type Products = ReadonlyMap<string, SearchProduct>;

const NONE: Products = new Map();

/**
 * The products of a page's rails; undefined until the first have loaded. A refreshed page keeps them until its own
 * arrive.
 */
const useRailProducts = (page: CMSPage | undefined): Products | undefined =>
  useOptionalData(async () => (page ? loadRailProducts(page) : NONE), page ? 'all' : '', NONE, page);

export interface PageProps {
  componentData: CMSPage | undefined;
  /** Must be the same object on every render. */
  facts: PageFacts;
}

/** Provides the widgets with facts about their page. */
export function ContentPage({ componentData, facts, children }: PropsWithChildren<PageProps>) {
  // Two quick taps open one page.
  const pageFacts = useMemo(() => {
    const open = ignoreRepeats(facts.openLink);
    // Editors may leave a button without an address.
    const openLink: PageFacts['openLink'] = (...link) => (link[0] ? open(...link) : undefined);
    return { ...facts, openLink };
  }, [facts]);
  return (
    <PageContext value={pageFacts}>
      <ProductsContext value={useRailProducts(componentData)}>{children}</ProductsContext>
    </PageContext>
  );
}
