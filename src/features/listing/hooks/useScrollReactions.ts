import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { offerNotifications } from '@/features/inbox/invitation/offerNotifications';
import { isHybris } from '@/root';

const SHORT_LIST = 6;
/** Points to scroll down before the header hides. Half as many up bring it back. */
const hideDistance = () => (isHybris ? 200 : ConfigHelper.getPLPScrollThreshold());
const NEAR = 100;
const FAR = 800;
const STEP = 200;

/** Reactions to scrolling: the header hides, and a button back to the top appears. */
export function useScrollReactions(productCount: number) {
  const [isHeaderHidden, setHeaderHidden] = useState(false);
  const [showScrollToTop, setShowScrollToTop] = useState(false);
  /** Where the list is, and where it last changed its direction. */
  const scroll = useRef({ now: 0, turn: 0 });
  const wasOffered = useRef(false);
  const latest = useLatest(productCount);

  const scrollEnded = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
      const { y } = nativeEvent.contentOffset;
      if (latest.current <= SHORT_LIST) {
        setHeaderHidden(false);
        return;
      }
      // Offered once for each listing. The prompt itself limits how often it appears.
      if (Math.ceil(y / STEP) === 5 && !wasOffered.current) {
        wasOffered.current = true;
        offerNotifications('plp');
      }
      const { now, turn } = scroll.current;
      const hasTurned = (now > turn && y < now) || (now < turn && y > now);
      scroll.current = { now: y, turn: hasTurned ? now : turn };
      const moved = y - scroll.current.turn;
      if (moved > hideDistance() || moved < -hideDistance() / 2 || y <= 0)
        setHeaderHidden(moved > 0 && y > 0);
      if (!ConfigHelper.isUpFrontFilter()) return;
      if (y < NEAR) setShowScrollToTop(false);
      else if (y > FAR) setShowScrollToTop(true);
    },
    [latest],
  );

  return {
    isHeaderHidden,
    showScrollToTop,
    scrollEnded,
  };
}
