import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { Folding } from '@/components/motion/Folding';
import type { HomeScroll } from './homeScroll';

/** Strips above the page that fold away while the shopper scrolls down. */
export function ScrollingHead({ scroll, children }: PropsWithChildren<{ scroll: HomeScroll }>) {
  const isHeadFolded = useSyncExternalStore(scroll.subscribe, () => scroll.get().isHeadFolded);
  return <Folding isOpen={!isHeadFolded}>{children}</Folding>;
}
