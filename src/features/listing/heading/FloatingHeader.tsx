/*
 * Slides an absolutely positioned header out over the top edge and back. The offset is one
 * animated value, and an effect starts a new glide towards its target when isHidden or height
 * changes.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@/components/motion/motion';
import { createStyles } from '@/theme/createStyles';

interface Props {
  height: number;
  isHidden: boolean;
  children: ReactNode;
}

/** Floats over a list, and hides while it scrolls. */
export function FloatingHeader({ height, isHidden, children }: Props) {
  // Kept in state so that a new render continues from the current offset.
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With a height of 100, hiding ends at -100.
    glide(offset, { toValue: isHidden ? -height : 0, duration: 220 }).start();
  }, [offset, isHidden, height]);
  return (
    <Animated.View
      aria-hidden={isHidden || undefined}
      style={[styles.header, { height, transform: [{ translateY: offset }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = createStyles(({ colors }) => ({
  header: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 2,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.lightestGray,
  },
}));
