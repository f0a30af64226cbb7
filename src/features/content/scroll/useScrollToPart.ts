import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import type { PageScroller } from '@/platform/LongPageProps';
import type { ScrollView } from '@/platform/ScrollView';
import { usePageScroll } from './pageScroll';

/** Refs for a page and a part of it. `show` scrolls to that part, `bringUp` to any other. */
export function useScrollToPart() {
  const page = useRef<PageScroller>(null);
  const place = useRef<View>(null);
  const { bringUp, follow } = usePageScroll(page);
  const ref = useCallback((view: ScrollView | null) => {
    page.current = view && { getScrollResponder: () => view };
  }, []);
  return {
    /** Props of the page's scroll view. */
    page: { ref, onScroll: follow, scrollEventThrottle: 16 },
    place,
    bringUp,
    show: () => bringUp(place.current),
  };
}
