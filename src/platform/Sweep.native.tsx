import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { SweepProps } from './SweepProps';

/** A view that moves sideways again and again. */
export function Sweep({ from, to, duration, style, ...view }: SweepProps) {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(way, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    run.start();
    return () => run.stop();
  }, [way, duration]);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return <Animated.View {...view} style={[style, { transform: [{ translateX }] }]} />;
}
