import { type PropsWithChildren, useMemo } from 'react';
import { ignoreRepeats } from '@/utils/ignoreRepeats';
import type { CMSPage } from '../models/CMSPage';
import { PageContext, type PageFacts, ProductsContext } from './PageContext';
import { useRailProducts } from './useRailProducts';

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
