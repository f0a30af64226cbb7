import { type Insets, Platform, type TextStyle, type ViewStyle } from 'react-native';
import { LayoutDirection } from './LayoutDirection';

/** An empty style for views, texts and pictures. */
const none: Pick<ViewStyle, 'opacity'> = {};

/** Differences between phones and browsers in drawing. */
export const Drawing = {
  /** Animations of opacity and position run outside the JavaScript thread. */
  nativeDriver: true,
  prefersReducedMotion: () => false,
  /** A phone enlarges texts by itself. */
  textScale: 1,
  /** A phone turns "left" and "right" of texts around in right-to-left layouts. */
  textAlign: (side: TextStyle['textAlign']): TextStyle['textAlign'] => side,
  /** For content that is read from left to right in every language. In a browser the view needs `dir` instead. */
  leftToRight: { direction: 'ltr' } satisfies ViewStyle,
  /** A place counted from the screen's left edge, also where a phone turns "left" around. */
  left: (x: number): ViewStyle => (LayoutDirection.isRTL ? { right: x } : { left: x }),
  /** A CSS gradient as a view's background. */
  gradient: (image: string): ViewStyle => ({ experimental_backgroundImage: image }),
  /** A phone widens the touched area itself. */
  widenedTouch: (_insets: Insets): ViewStyle | undefined => undefined,
  /** Phones know a button that is on as selected, browsers as pressed. */
  pressed: (isPressed?: boolean) => ({ 'aria-selected': isPressed }),
  /** Smooth changes between the normal, pressed and selected look. */
  softly: none,
  /** Lines of about the same length. */
  balanced: none,
  /** Rows that scroll sideways. */
  sideRow: none,
  /** Rows that come to rest at the start of an item: the row and its items. */
  restingRow: none,
  restingItem: none,
  /** Keeps a dragged surface from scrolling the page. */
  draggable: none,
  /** A finger belongs to the view that it came down on. */
  losesPointer: false,
  /** Converts a distance from the row's start into a scroll position, and back. */
  scrollTo: (fromStart: number, furthest: number): number =>
    LayoutDirection.isRTL ? furthest - fromStart : fromStart,
  scrolledBy: (x: number, furthest: number): number => (LayoutDirection.isRTL ? furthest - x : x),
  /** The scroll position as animations outside the JavaScript thread get it. An iPhone counts it from the row's start. */
  animatedScroll: (fromStart: number, furthest: number): number =>
    Platform.OS === 'ios' ? fromStart : Drawing.scrollTo(fromStart, furthest),
};
