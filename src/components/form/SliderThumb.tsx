import { useMemo, useRef } from 'react';
import { PanResponder, View, type ViewProps } from 'react-native';
import type { KeyPress } from '@/components/base/KeyPress';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';

interface Props {
  label: string;
  value: number;
  /** The amount in words. */
  text: string;
  min: number;
  max: number;
  step: number;
  /** Position on the track, from 0 to 1. */
  place: number;
  trackWidth: number;
  isOnTop: boolean;
  color: string;
  onTouch: () => void;
  onMove: (to: number) => void;
  testID: string;
}

export const THUMB = 24;
const TARGET = 44;

/** Follows the finger, and the arrow keys once it has the focus. */
export function SliderThumb(props: Props) {
  const { label, value, text, min, max, step, place, trackWidth, isOnTop, testID } = props;
  const latest = useRef(props);
  latest.current = props;
  const towardsEnd = I18nService.isRTL ? -1 : 1;

  const pan = useMemo(() => {
    let from = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        from = latest.current.value;
        latest.current.onTouch();
      },
      onPanResponderMove: (_, { dx }) => {
        const now = latest.current;
        now.onMove(from + ((dx * towardsEnd) / now.trackWidth) * (now.max - now.min));
      },
    });
  }, [towardsEnd]);

  const onKeyDown = (event: KeyPress) => {
    const steps = {
      ArrowRight: towardsEnd,
      ArrowLeft: -towardsEnd,
      ArrowUp: 1,
      ArrowDown: -1,
      PageUp: 10,
      PageDown: -10,
    };
    const ends: Partial<Record<string, number>> = { Home: min, End: max };
    const { key } = event.nativeEvent;
    const to = ends[key] ?? (key in steps ? value + steps[key as keyof typeof steps] * step : undefined);
    if (to === undefined) return;
    event.preventDefault();
    props.onMove(to);
  };

  return (
    <View
      {...pan.panHandlers}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={text}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        props.onMove(value + (nativeEvent.actionName === 'increment' ? step : -step))
      }
      {...({ tabIndex: 0, onKeyDown } as object as ViewProps)}
      style={[Drawing.draggable, styles.target, { start: place * trackWidth }, isOnTop && styles.onTop]}
      testID={testID}
    >
      <View style={[styles.thumb, { borderColor: props.color }]} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  target: {
    position: 'absolute',
    top: (THUMB - TARGET) / 2,
    width: TARGET,
    height: TARGET,
    marginStart: (THUMB - TARGET) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TARGET / 2,
  },
  onTop: { zIndex: 1 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0,0,0,0.2)',
  },
}));
