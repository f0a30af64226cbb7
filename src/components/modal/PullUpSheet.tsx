import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { useLatest } from '../base/useLatest';
import { Touchable } from '../button/Touchable';
import { glide } from '../motion/motion';

/** Milliseconds for which a released sheet keeps its speed. */
const RUN = 160;

/** Index of the stop where a sheet comes to rest. `speed` is that of the finger, upwards, in points a millisecond. */
function nearestPoint(points: readonly number[], height: number, speed: number): number {
  const aimed = height + speed * RUN;
  const distances = points.map((point) => Math.abs(point - aimed));
  return distances.indexOf(Math.min(...distances));
}

interface Props {
  renderContent: () => ReactNode;
  /** Heights at which it comes to rest, lowest first. */
  snapPoints: readonly number[];
  /** Index of the first snap point. */
  initialSnap?: number;
  onSnap?: (index: number) => void;
}

/** A sheet over the lower part of a screen. Its height changes when the handle is dragged or pressed. */
export function PullUpSheet({ renderContent, snapPoints, initialSnap = 0, onSnap }: Props) {
  const highest = snapPoints[snapPoints.length - 1] ?? 0;
  const [stop, setStop] = useState(initialSnap);
  const height = snapPoints[Math.min(stop, snapPoints.length - 1)] ?? 0;
  const [hidden] = useState(() => new Animated.Value(highest - height));

  useEffect(() => {
    glide(hidden, { toValue: highest - height, duration: 260 }).start();
  }, [hidden, highest, height]);

  const settle = (next: number) => {
    setStop(next);
    if (next !== stop) onSnap?.(next);
    else glide(hidden, { toValue: highest - height }).start();
  };

  // A browser also reports a click when a pull ends on the handle.
  const wasPulled = useRef(false);
  const pull = useLatest({
    by: (dy: number) =>
      hidden.setValue(Math.max(0, Math.min(highest - height + dy, highest - snapPoints[0]))),
    end: (dy: number, speed: number) => settle(nearestPoint(snapPoints, height - dy, -speed)),
  });
  // A pull continues while the sheet is redrawn.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture: () => Drawing.losesPointer,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 4 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => {
        wasPulled.current = false;
      },
      onPanResponderMove: (_, { dy }) => {
        wasPulled.current ||= Math.abs(dy) > 4;
        pull.current.by(dy);
      },
      onPanResponderRelease: (_, { dy, vy }) => pull.current.end(dy, vy),
      onPanResponderTerminate: () => pull.current.end(0, 0),
    }),
  );

  const isHighest = stop >= snapPoints.length - 1;
  return (
    <Animated.View
      testID="viwSheet"
      style={[styles.sheet, { height: highest }, { transform: [{ translateY: hidden }] }]}
    >
      <View {...responder.panHandlers} style={Drawing.draggable}>
        <Touchable
          testID="viwSheetHandle"
          aria-label={I18nService.t(isHighest ? 'common:showLess' : 'common:showMore')}
          aria-expanded={isHighest}
          onPressIn={() => {
            wasPulled.current = false;
          }}
          onPress={() => !wasPulled.current && settle(isHighest ? 0 : stop + 1)}
          hitSlop={8}
          style={styles.handle}
        >
          <View style={styles.bar} />
        </Touchable>
      </View>
      <View style={[styles.content, { marginBottom: highest - height }]}>{renderContent()}</View>
    </Animated.View>
  );
}

const styles = createStyles(({ colors }) => ({
  sheet: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    backgroundColor: colors.white,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.12,
    shadowRadius: 12,
    elevation: 12,
  },
  handle: { height: 28, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.silver },
  content: { flex: 1 },
}));
