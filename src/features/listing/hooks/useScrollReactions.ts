import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { offerNotifications } from '@/features/inbox/invitation/offerNotifications';
import { isHybris } from '@/root';

const SHORT_LIST = 6;
/** Points to scroll down before the header hides. Half as many up bring it back. */
const hideDistance = () => (isHybris ? 200 : ConfigHelper.getPLPScrollThreshold());
/** Positions between which the button to the top stays as it is. */
const NO_BUTTON_ABOVE = 100;
const BUTTON_BELOW = 800;
/** Positions at which the shopper is asked about notifications. */
const isPlaceToAsk = (y: number): boolean => y > 800 && y <= 1000;

/** Reactions to scrolling: the header hides, and a button back to the top appears. */
export function useScrollReactions(productCount: number) {
  const [isHeaderHidden, setHeaderHidden] = useState(false);
  const [showScrollToTop, setShowScrollToTop] = useState(false);
  /** Where the list is, and where it last changed its direction. */
  const scroll = useRef({ now: 0, turn: 0 });
  const wasOffered = useRef(false);
  const latest = useLatest(productCount);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
      const { y } = nativeEvent.contentOffset;
      if (latest.current <= SHORT_LIST) {
        setHeaderHidden(false);
        return;
      }
      // Offered once for each listing. The prompt itself limits how often it appears.
      if (isPlaceToAsk(y) && !wasOffered.current) {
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
      if (y < NO_BUTTON_ABOVE) setShowScrollToTop(false);
      else if (y > BUTTON_BELOW) setShowScrollToTop(true);
    },
    [latest],
  );

  return {
    isHeaderHidden,
    showScrollToTop,
    onScroll,
  };
}
