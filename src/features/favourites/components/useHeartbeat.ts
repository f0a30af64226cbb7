import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide } from '@/components/motion/motion';

/** Milliseconds. */
const DURATION = 1000;

const SIZES = { inputRange: [0, 0.12, 0.35, 0.55, 0.75, 1], outputRange: [1, 0.5, 1.5, 0.9, 1.15, 1] };

/** Animates the heart when the shopper adds a favourite, but not when the product turns out to be one already. */
export function useHeartbeat(isLit: boolean) {
  const [beat] = useState(() => new Animated.Value(1));
  const isExpected = useRef(false);
  useEffect(() => {
    if (!isLit || !isExpected.current) return;
    isExpected.current = false;
    beat.setValue(0);
    glide(beat, { toValue: 1, duration: DURATION, easing: Easing.linear }).start();
  }, [isLit, beat]);
  return {
    motion: { transform: [{ scale: beat.interpolate(SIZES) }] },
    expect(): void {
      isExpected.current = !isLit;
    },
  };
}
