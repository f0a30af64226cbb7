import { createContext, type RefObject, useContext, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import type { PageScroller } from '@/platform/LongPageProps';

/** Distance from the screen's top, below its header. */
const TOP = 160;

/** Scrolls the page until a part of it is at the top. */
type BringUp = (part: View | null) => void;
export const BringUpContext = createContext<BringUp>(() => {});

/** Gives the page's position without redrawing. */
export function usePageScroll(page: RefObject<PageScroller | null>) {
  const [scroll] = useState(() => {
    let latest: NativeScrollEvent | undefined;
    const bringUp: BringUp = (part) =>
      part?.measureInWindow((_x, top) =>
        page.current?.getScrollResponder()?.scrollTo?.({
          y: Math.max(0, (latest?.contentOffset.y ?? 0) + top - TOP),
          animated: true,
        }),
      );
    const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Browsers lay out the page to answer this, so the position is read only on request.
      latest = nativeEvent;
    };
    return { bringUp, follow };
  });
  return scroll;
}

/** Milliseconds until an opened part has reached its place. */
const SETTLED = 100;

/** Brings a part to the top of the page when it opens. */
export function useBroughtUp(part: RefObject<View | null>, isOpen: boolean): void {
  const bringUp = useContext(BringUpContext);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => bringUp(part.current), SETTLED);
    return () => clearTimeout(timer);
  }, [isOpen, bringUp, part]);
}
