import { AccessibilityInfo, Animated, Easing } from 'react-native';
import { Drawing } from '@/platform/Drawing';

let isReduced = false;
let isWatching = false;

function watch(): void {
  isWatching = true;
  isReduced = Drawing.prefersReducedMotion();
  const follow = (reduced: boolean) => {
    isReduced = reduced;
  };
  AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', follow);
}

/** Tells whether the phone is set to less motion. */
export function prefersLessMotion(): boolean {
  if (!isWatching) watch();
  return isReduced;
}

interface Move {
  toValue: number;
  /** Milliseconds. */
  duration?: number;
  easing?: (value: number) => number;
  /** False for widths, heights and colours, which the native driver can't animate. */
  isTransform?: boolean;
}

/** Animates a value, or sets it at once for shoppers who want less motion. */
export const glide = (
  value: Animated.Value,
  { toValue, duration = 200, easing = Easing.out(Easing.cubic), isTransform = true }: Move,
): Animated.CompositeAnimation =>
  Animated.timing(value, {
    toValue,
    easing,
    duration: prefersLessMotion() ? 0 : duration,
    useNativeDriver: isTransform && Drawing.nativeDriver,
  });
