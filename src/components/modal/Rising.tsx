import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/theme/theme';
import { glide } from '../motion/motion';

interface Props {
  isRisen: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Rises from below while the background fades. */
export function Rising({ isRisen, style, children }: Props) {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(presence, { toValue: isRisen ? 1 : 0, duration: 260 }).start();
  }, [presence, isRisen]);
  const translateY = presence.interpolate({
    inputRange: [0, 1],
    outputRange: [theme.viewport.height / 2, 0],
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
