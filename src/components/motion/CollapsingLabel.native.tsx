import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { CollapsingLabelProps } from './CollapsingLabelProps';
import { glide } from './motion';

/** Wider than any text beside an icon. */
const LONGEST = 200;
/** Milliseconds. */
const MOVE = 120;

/** Text beside an icon that collapses into it, and opens again. */
export function CollapsingLabel({ isCollapsed, children }: CollapsingLabelProps) {
  const [part] = useState(() => new Animated.Value(isCollapsed ? 0 : 1));
  useEffect(() => {
    const move = glide(part, { toValue: isCollapsed ? 0 : 1, duration: MOVE, isTransform: false });
    move.start();
    return () => move.stop();
  }, [isCollapsed, part]);
  const maxWidth = part.interpolate({ inputRange: [0, 1], outputRange: [0, LONGEST] });
  return <Animated.View style={{ maxWidth, opacity: part }}>{children}</Animated.View>;
}
