/*
 * Keeps a picture mounted for as long as its fade needs. `visible` is what the parent wants, while
 * `isDrawn` follows it: it turns true at once, but false only when the fade-out has ended.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@/components/motion/motion';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as PictureFile } from '@/theme/images/Picture';

interface Props {
  visible: boolean;
  imageSource: PictureFile;
}

/** A bubble that fades in and out and ignores touches. */
export function AnimatedTooltip({ visible, imageSource }: Props) {
  // One value for the component's whole life, starting at 0 so that a bubble visible from the
  // start fades in too.
  const [opacity] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(visible);
  useEffect(() => {
    if (visible) setDrawn(true);
    const move = glide(opacity, { toValue: visible ? 1 : 0, duration: visible ? 300 : 200 });
    // A fade that was stopped reports `finished` as false, so a bubble shown again halfway isn't
    // removed.
    move.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => move.stop();
  }, [visible, opacity]);
  return isDrawn ? (
    <Animated.View aria-hidden style={[styles.bubble, { opacity }]}>
      <Picture source={imageSource} resizeMode="contain" style={styles.picture} />
    </Animated.View>
  ) : null;
}

const styles = createStyles(({ colors }) => ({
  bubble: {
    position: 'absolute',
    top: 44,
    end: 0,
    zIndex: 1,
    pointerEvents: 'none',
    borderRadius: 14,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.12,
    shadowRadius: 4,
    elevation: 4,
  },
  picture: { width: 104, height: 28 },
}));
