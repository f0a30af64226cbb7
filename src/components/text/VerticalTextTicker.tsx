import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { prefersLessMotion } from '../motion/motion';

const MOVE = 500;

interface Props {
  primaryContent?: ReactNode;
  secondaryContent?: ReactNode;
  /** Milliseconds for which each text stays. */
  duration?: number;
  isFromPDP?: boolean;
}

/** Shows two lines in turn in the space of one. A single line doesn't move. */
export function VerticalTextTicker({
  primaryContent,
  secondaryContent,
  duration = 2000,
  isFromPDP = false,
}: Props) {
  const place = useRef(new Animated.Value(0)).current;
  const height = isFromPDP ? 28 : 20;
  const hasBoth = Boolean(primaryContent && secondaryContent);
  useEffect(() => {
    if (!hasBoth || prefersLessMotion()) return;
    const slideTo = (line: number) =>
      Animated.timing(place, {
        toValue: -line * height,
        delay: duration,
        duration: MOVE,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Drawing.nativeDriver,
      });
    // The third line is the first one again: the way back to the top is not seen.
    const run = Animated.loop(Animated.sequence([slideTo(1), slideTo(2)]));
    run.start();
    return () => {
      run.stop();
      place.setValue(0);
    };
  }, [hasBoth, duration, height, place]);

  const first = primaryContent || secondaryContent;
  if (!first) return null;
  const lines = hasBoth ? [primaryContent, secondaryContent, primaryContent] : [first];
  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={{ transform: [{ translateY: place }] }}>
        {lines.map((line, at) => (
          <View key={at} style={[styles.line, { height }]}>
            {line}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = createStyles(() => ({
  window: { overflow: 'hidden' },
  line: { justifyContent: 'center' },
}));
