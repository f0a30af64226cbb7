/*
 * Turns touches, the wheel and keys into a zoom position and draws its children there. `zoomTo`
 * and `moveBy` work out the position, and `applyZoom` stores it in `position` and passes it to the
 * animated values, so no render is needed. Points on the page first go through `inFrame`, which
 * relies on the frame measured at layout. At scale 1 a one-finger drag moves only what is drawn
 * and may end in `onTurn`; above that it moves the picture within its limits.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View, type ViewProps } from 'react-native';
import type { KeyPress } from '@/components/base/KeyPress';
import { useLatest } from '@/components/base/useLatest';
import { glide } from '@/components/motion/motion';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { useWheel } from '@/platform/Wheel';
import { moveBy, NEAR, type Point, WHOLE, type ZoomPosition, zoomTo } from './zoomPosition';

interface Props {
  children: ReactNode;
  /** Name of the picture for screen readers. */
  label: string;
  /** Gets 1 for the next picture, -1 for the previous one. */
  onTurn: (by: number) => void;
  testID?: string;
}

/** Distance from which a touch is a swipe. */
const SWIPE = 50;
/**
 * A touch that moves no further than this between start and end is a tap.
 */
const TAP = 8;
const DOUBLE_TAP = 300;
const KEY_STEP = 60;

/** Position of fingers and picture when a gesture began. */
interface Grip {
  fingers: number;
  middle: Point;
  fingerDistance: number;
  /**
   * Each move is worked out from here and not from the move before, so limits and rounding don't
   * add up during a gesture.
   */
  from: ZoomPosition;
}

const middleOf = (touches: readonly { pageX: number; pageY: number }[]): Point => ({
  x: touches.reduce((sum, { pageX }) => sum + pageX, 0) / touches.length,
  y: touches.reduce((sum, { pageY }) => sum + pageY, 0) / touches.length,
});

/**
 * Shows a picture that can be zoomed by two fingers, a double tap, the wheel or the keys. Swiping an unzoomed one
 * turns the page.
 */
export function ZoomStage({ children, label, onTurn, testID }: Props) {
  const stage = useRef<View>(null);
  // Held in a ref like `position`, because the responder is made once and would otherwise keep
  // seeing the first render's values. The ones stand in until the first layout.
  const frame = useRef({ left: 0, top: 0, width: 1, height: 1 });
  const position = useRef(WHOLE);
  const [animated] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  function applyZoom(next: ZoomPosition, isSoft = false): void {
    // Takes the final value at once, even if the drawing still glides there, so the next input
    // starts from the target.
    position.current = next;
    for (const key of ['scale', 'x', 'y'] as const) {
      if (isSoft) glide(animated[key], { toValue: next[key] }).start();
      else animated[key].setValue(next[key]);
    }
  }
  // In a frame that starts at 0 and is 400 wide, a touch at 300 becomes 100 right of the middle.
  const inFrame = ({ x, y }: Point): Point => ({
    x: x - frame.current.left - frame.current.width / 2,
    y: y - frame.current.top - frame.current.height / 2,
  });
  // `scale` is the size to reach, not a factor; `zoomTo` limits it.
  const zoom = (scale: number, centre: Point = { x: 0, y: 0 }, isSoft = true) =>
    applyZoom(zoomTo(position.current, scale, centre, frame.current), isSoft);
  // From right to left the next page lies on the other side, so the direction is reversed.
  // `latest` gives the present `onTurn` to the responder, which holds on to the first `turn`.
  const turn = (by: number) => latest.current.onTurn(I18nService.isRTL ? -by : by);
  const latest = useLatest({ onTurn });

  // The exponent makes equal turns of the wheel cancel out: -300 enlarges about 2.7 times and 300
  // undoes it.
  useWheel(stage, (by, at) => zoom(position.current.scale * Math.exp(-by / 300), inFrame(at), false));

  const lastTap = useRef(0);
  const [responder] = useState(() => {
    let grip: Grip | undefined;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        // Without a move `grip` stays empty, so a mere touch can't turn the page.
        grip = undefined;
      },
      onPanResponderMove: ({ nativeEvent: { touches } }) => {
        if (touches.length === 0) return;
        const middle = middleOf(touches);
        // With one finger `two` is the same touch and the distance is 0, which keeps the scale
        // below unchanged and avoids dividing by zero.
        const [one, two = one] = touches;
        const fingerDistance = Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY);
        // Adding or lifting a finger starts a new gesture from the picture's present place.
        if (grip?.fingers !== touches.length) {
          grip = { fingers: touches.length, middle, fingerDistance: fingerDistance, from: position.current };
        }
        const { from } = grip;
        const by = { x: middle.x - grip.middle.x, y: middle.y - grip.middle.y };
        const scale =
          grip.fingerDistance > 0 ? (from.scale * fingerDistance) / grip.fingerDistance : from.scale;
        // `position` stays whole here; `moveBy` would hold the picture at 0 at this scale, and the
        // drag couldn't be seen.
        if (from.scale === 1 && touches.length === 1) animated.x.setValue(by.x);
        else {
          // Fingers that go from 100 to 200 apart double the starting scale, around the point
          // where they began; then the picture follows their middle.
          const scaled = zoomTo(from, scale, inFrame(grip.middle), frame.current);
          applyZoom(moveBy(scaled, by, frame.current));
        }
      },
      onPanResponderRelease: ({ nativeEvent }, { dx, dy }) => {
        const isWhole = position.current.scale === 1;
        // -80 across and 20 down turns to the next page; -80 across and 90 down doesn't.
        if (isWhole && grip?.fingers === 1 && Math.abs(dx) > SWIPE && Math.abs(dx) > Math.abs(dy)) {
          turn(dx < 0 ? 1 : -1);
        }
        // Also brings the picture back after a short drag or at the last page, where turning does
        // nothing.
        if (isWhole) glide(animated.x, { toValue: 0 }).start();
        if (Math.hypot(dx, dy) > TAP) return;
        const isDouble = Date.now() - lastTap.current < DOUBLE_TAP;
        // Forgetting the tap after a pair makes a third quick tap begin a new pair.
        lastTap.current = isDouble ? 0 : Date.now();
        if (isDouble) zoom(isWhole ? NEAR : 1, inFrame({ x: nativeEvent.pageX, y: nativeEvent.pageY }));
      },
    });
  });

  function onKeyDown(event: KeyPress): void {
    const { scale } = position.current;
    const move = (x: number, y: number) => () => {
      // The right arrow shifts an enlarged picture 60 to the left to show its right side; an
      // unzoomed one turns the page instead, and up and down do nothing.
      if (scale > 1)
        applyZoom(moveBy(position.current, { x: x * KEY_STEP, y: y * KEY_STEP }, frame.current), true);
      else if (x !== 0) turn(-x);
    };
    const keys: Partial<Record<string, () => void>> = {
      '+': () => zoom(scale * 1.5),
      '=': () => zoom(scale * 1.5),
      '-': () => zoom(scale / 1.5),
      '0': () => zoom(1),
      ArrowLeft: move(1, 0),
      ArrowRight: move(-1, 0),
      ArrowUp: move(0, 1),
      ArrowDown: move(0, -1),
    };
    const press = keys[event.nativeEvent.key];
    // Other keys, such as Tab, keep their usual effect.
    if (!press) return;
    event.preventDefault();
    press();
  }

  return (
    <View
      ref={stage}
      {...responder.panHandlers}
      {...({ tabIndex: 0, onKeyDown } as object as ViewProps)}
      accessible
      role="img"
      aria-label={label}
      onLayout={() =>
        stage.current?.measureInWindow((left, top, width, height) => {
          // Measured in the window because touches come in page coordinates, while the layout
          // event only knows the parent.
          frame.current = { left, top, width, height };
        })
      }
      style={[Drawing.draggable, styles.stage]}
      testID={testID}
    >
      <Animated.View
        style={[
          styles.whole,
          { transform: [{ translateX: animated.x }, { translateY: animated.y }, { scale: animated.scale }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  whole: { flex: 1 },
});
