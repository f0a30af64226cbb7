import { createContext, type RefObject, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import type { PageScroller } from '@/platform/LongPageProps';

/** Below the head of a screen. */
const TOP = 160;

/** Moves the page around until a part of it stands at its top. */
export type BringUp = (part: View | null) => void;
export const BringUpContext = createContext<BringUp>(() => {});

/** Knows where a page stands, without drawing it again. */
export function usePageScroll(page: RefObject<PageScroller | null>) {
  const [scroll] = useState(() => {
    let at = 0;
    const bringUp: BringUp = (part) =>
      part?.measureInWindow((_x, top) =>
        page.current?.getScrollResponder()?.scrollTo?.({ y: Math.max(0, at + top - TOP), animated: true }),
      );
    const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      at = nativeEvent.contentOffset.y;
    };
    return { bringUp, follow };
  });
  return scroll;
}
