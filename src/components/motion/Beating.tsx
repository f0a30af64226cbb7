import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide } from './motion';

/** Beats like a heart when it has been switched on. */
export function Beating({ isOn, children }: PropsWithChildren<{ isOn: boolean }>) {
  const [scale] = useState(() => new Animated.Value(1));
  const wasOn = useRef(isOn);
  useEffect(() => {
    if (isOn && !wasOn.current) {
      scale.setValue(0.6);
      glide(scale, { toValue: 1, duration: 1000, easing: Easing.elastic(2) }).start();
    }
    wasOn.current = isOn;
  }, [isOn, scale]);
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
