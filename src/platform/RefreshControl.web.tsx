import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, View } from 'react-native';

/** Distance that the page has to be pulled, which is also the height of the spinner. */
const PULL_DISTANCE = 56;
/** Part of the finger's movement that the page follows. */
const RESISTANCE = 0.5;

/** Reloads a page that is pulled down from its top, which browsers leave to the page. */
export function RefreshControl({ refreshing, onRefresh, tintColor }: RefreshControlProps) {
  const sign = useRef<View>(null);
  const [pulledBy, setPulledBy] = useState(0);
  const release = useEffectEvent((distance: number) => {
    setPulledBy(0);
    if (distance >= PULL_DISTANCE && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const page = (sign.current as unknown as HTMLElement).parentElement!;
    let from: number | undefined;
    let distance = 0;
    const begin = ({ touches }: TouchEvent) => {
      from = page.scrollTop <= 0 ? touches[0].clientY : undefined;
      distance = 0;
    };
    const pull = ({ touches }: TouchEvent) => {
      if (from === undefined) return;
      distance = Math.min(Math.max(0, touches[0].clientY - from) * RESISTANCE, PULL_DISTANCE * 1.4);
      setPulledBy(distance);
    };
    const end = () => release(distance);
    page.style.overscrollBehaviorY = 'contain';
    page.addEventListener('touchstart', begin, { passive: true });
    page.addEventListener('touchmove', pull, { passive: true });
    page.addEventListener('touchend', end);
    page.addEventListener('touchcancel', end);
    return () => {
      page.removeEventListener('touchstart', begin);
      page.removeEventListener('touchmove', pull);
      page.removeEventListener('touchend', end);
      page.removeEventListener('touchcancel', end);
    };
  }, []);

  const height = refreshing ? PULL_DISTANCE : pulledBy;
  return (
    <View ref={sign} style={{ height, overflow: 'hidden', justifyContent: 'center' }} testID="refresh">
      {height > 0 && (
        <ActivityIndicator color={tintColor ?? undefined} animating={refreshing} hidesWhenStopped={false} />
      )}
    </View>
  );
}
