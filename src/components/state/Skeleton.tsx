import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Cover } from '@/platform/Cover';
import { Drawing } from '@/platform/Drawing';
import { Sweep } from '@/platform/Sweep';
import { theme } from '@/theme/theme';
import { prefersLessMotion } from '../motion/motion';

/** `x` counts from the start of the layout. */
export interface SkeletonBlock extends LayoutRectangle {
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

/** Grey blocks in place of the content that is loading. */
export function Skeleton({
  blocks,
  width = theme.viewport.width,
  height = theme.viewport.height,
  isOverlay = false,
  testID,
}: Props) {
  const isStill = prefersLessMotion();
  const { skeletonBg, skeletonFg } = theme.colors;
  const shine = Drawing.gradient(`linear-gradient(90deg, ${skeletonBg}, ${skeletonFg}, ${skeletonBg})`);
  const end = I18nService.isRTL ? -width : width;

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
          {!isStill && (
            <Sweep from={-end} to={end} duration={2000} style={[styles.light, shine, { width, start: -x }]} />
          )}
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
