import { useCallback, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { usePageScroll } from '@/features/home/scroll/pageScroll';
import type { PageScroller } from '@/platform/LongPageProps';

/** Where the day of the delivery is chosen. Who goes on without one is led there. */
export function useSlotPlace() {
  const page = useRef<PageScroller>(null);
  const place = useRef<View>(null);
  const { bringUp, follow } = usePageScroll(page);
  const ref = useCallback((view: ScrollView | null) => {
    page.current = view && { getScrollResponder: () => view };
  }, []);
  return {
    page: { ref, onScroll: follow, scrollEventThrottle: 16 },
    place,
    show: () => bringUp(place.current),
  };
}
