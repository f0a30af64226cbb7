import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Cover } from '@/platform/Cover';
import { Drawing } from '@/platform/Drawing';
import { theme } from '@/theme/theme';
import { prefersLessMotion } from '../motion/motion';

export interface SkeletonBlock {
  /** Distance from the start of the layout, in points. */
  x: number;
  y: number;
  width: number;
  height: number;
  radius?: number;
}

interface Props {
  blocks: readonly SkeletonBlock[];
  width?: number;
  height?: number;
  /** Covers its parent and takes all touches. */
  isOverlay?: boolean;
  testID?: string;
}

/** The light runs across all blocks as one. */
function useLight(): Animated.Value {
  const [light] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersLessMotion()) return;
    const run = Animated.loop(
      Animated.timing(light, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        useNativeDriver: Drawing.nativeDriver,
      }),
    );
    run.start();
    return () => run.stop();
  }, [light]);
  return light;
}

/** Outlines of the content that is loading. */
export function Skeleton({
  blocks,
  width = theme.viewport.width,
  height = theme.viewport.height,
  isOverlay = false,
  testID,
}: Props) {
  const light = useLight();
  const { skeletonBg, skeletonFg } = theme.colors;
  const shine = Drawing.gradient(`linear-gradient(90deg, ${skeletonBg}, ${skeletonFg}, ${skeletonBg})`);
  const ends = I18nService.isRTL ? [width, -width] : [-width, width];
  const translateX = light.interpolate({ inputRange: [0, 1], outputRange: ends });

  const outline = (
    <View aria-hidden style={{ width, height }}>
      {blocks.map(({ x, y, width: wide, height: high, radius = 0 }, at) => (
        <View
          key={at}
          style={[
            styles.block,
            {
              start: x,
              top: y,
              width: wide,
              height: high,
              borderRadius: radius,
              backgroundColor: skeletonBg,
            },
          ]}
        >
          <Animated.View style={[styles.light, shine, { width, start: -x, transform: [{ translateX }] }]} />
        </View>
      ))}
    </View>
  );
  if (!isOverlay) return <View testID={testID}>{outline}</View>;
  return (
    <Cover testID={testID} style={styles.overlay}>
      {outline}
    </Cover>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', overflow: 'hidden' },
  light: { position: 'absolute', top: 0, bottom: 0 },
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#FFFFFF', zIndex: 5 },
});
