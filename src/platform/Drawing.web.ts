import type { Insets, TextStyle, ViewStyle } from 'react-native';
import { prefersReducedMotion } from './browser/prefersReducedMotion';
import { LayoutDirection } from './LayoutDirection';

const { isRTL } = LayoutDirection;
const turned: Partial<Record<string, TextStyle['textAlign']>> = { left: 'right', right: 'left' };

/** Styles that only a browser knows, for views, texts and pictures. */
const css = (style: Record<string, string>) => style as Pick<ViewStyle, 'opacity'>;

/** The browser's own letters are 16 points high, unless the shopper asked for others. */
const rootSize = (): number =>
  Number.parseFloat(globalThis.getComputedStyle?.(document.documentElement).fontSize ?? '') || 16;

/** Differences between phones and browsers in drawing. */
export const Drawing = {
  nativeDriver: false,
  /** The shopper's wish for less motion, where it is known at once. */
  prefersReducedMotion,
  /** The shopper's text size, relative to the usual one. */
  textScale: rootSize() / 16,
  /** Texts mean "left" and "right" as on a phone, which turns them around in right-to-left layouts. */
  textAlign: (side: TextStyle['textAlign']): TextStyle['textAlign'] =>
    (isRTL && side && turned[side]) || side,
  /** For content that is read from left to right in every language. In a browser the view needs `dir` instead. */
  leftToRight: css({}),
  /** A place counted from the screen's left edge. */
  left: (x: number): ViewStyle => ({ left: x }),
  /** A CSS gradient as a view's background. */
  gradient: (image: string): ViewStyle => css({ backgroundImage: image }),
  /** The area around a control that counts as the control. */
  widenedTouch: ({ top = 0, bottom = 0, left = 0, right = 0 }: Insets): ViewStyle | undefined => ({
    position: 'absolute',
    top: -top,
    bottom: -bottom,
    left: -left,
    right: -right,
  }),
  pressed: (isPressed?: boolean) => ({ 'aria-pressed': isPressed }),
  /** Smooth changes between the normal, pressed and selected look. */
  softly: css({
    transitionProperty: 'opacity, transform, background-color, border-color',
    transitionDuration: '120ms',
  }),
  /** Lines of about the same length. The shorthand would also wrap texts that have a single line. */
  balanced: css({ textWrapStyle: 'balance' }),
  /** Rows that scroll sideways. A separate layer for each would slow down pages with many of them. */
  sideRow: css({ transform: 'none' }),
  /** Rows that come to rest at the start of an item: the row and its items. */
  restingRow: css({ transform: 'none', scrollSnapType: 'x mandatory' }),
  restingItem: css({ scrollSnapAlign: 'start', scrollSnapStop: 'always' }),
  /** Isn't laid out while it is far from the screen. The height is reserved until the first time. */
  sleeping: (height: number): ViewStyle =>
    css({ contentVisibility: 'auto', containIntrinsicSize: `auto ${height}px` }),
  /** Keeps a dragged surface from scrolling the page. */
  draggable: css({ touchAction: 'none', cursor: 'grab', userSelect: 'none' }),
  /** A mouse leaves a thin handle too quickly to be followed. */
  losesPointer: true,
  /** Converts a distance from the row's start into a scroll position, and back. */
  scrollTo: (fromStart: number, _furthest: number): number => (isRTL ? -fromStart : fromStart),
  scrolledBy: (x: number, _furthest: number): number => (isRTL ? -x : x),
  /** The scroll position as animations get it. */
  animatedScroll: (fromStart: number, furthest: number): number => Drawing.scrollTo(fromStart, furthest),
};
