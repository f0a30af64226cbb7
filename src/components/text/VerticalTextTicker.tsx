import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { prefersLessMotion } from '../motion/motion';
import { roomFor } from './textDesign';

/** Height of a line at the usual text size. */
const LINE = 20;
/** How long each line stands still, and how long it moves, in milliseconds. */
const STAND = 2000;
const MOVE = 500;

interface Props {
  primaryContent: ReactNode;
  secondaryContent: ReactNode;
}

/** Shows two lines in turn in the space of one. */
export function VerticalTextTicker({ primaryContent, secondaryContent }: Props) {
  const place = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (prefersLessMotion()) return;
    const slideTo = (line: number) =>
      Animated.timing(place, {
        toValue: -line * roomFor(LINE),
        delay: STAND,
        duration: MOVE,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Drawing.nativeDriver,
      });
    // The third line repeats the first one, so that the jump back to the top is invisible.
    const run = Animated.loop(Animated.sequence([slideTo(1), slideTo(2)]));
    run.start();
    return () => {
      run.stop();
      place.setValue(0);
    };
  }, [place]);

  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: place }] }}>
        {[primaryContent, secondaryContent, primaryContent].map((line, at) => (
          <View key={at} style={styles.line}>
            {line}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = createStyles(() => ({
  window: { height: roomFor(LINE), overflow: 'hidden' },
  line: { height: roomFor(LINE), justifyContent: 'center' },
}));
