import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { looksSame } from '@/components/base/withLatestHandlers';
import { isHybris } from '@/root';
import { observable } from '@/utils/observable';

/** State of the parts that follow the page's scrolling. */
interface ScrollState {
  /** The strips above the page are folded away. */
  isHeadFolded: boolean;
  /** The floating button shows only its icon. */
  isButtonSmall: boolean;
  /** The page has been scrolled down. */
  isAway: boolean;
}

const AWAY_BELOW = 10;
/** Scroll position at which the picture behind the departments has faded out. */
const FADED_AT = 30;

const AT_TOP: ScrollState = { isHeadFolded: false, isButtonSmall: false, isAway: false };

const SMALL_BELOW = 400;
/** Between these two positions the button keeps its size. */
const LARGE_ABOVE = isHybris ? 300 : 100;

/** Hybris measures from an anchor, which moves along after these distances; Broadleaf measures each scroll event. */
const FAR = { down: 200, up: -100 };
const FOLDS_AFTER = 150;
const FOLDS_BELOW = 80;
const UNFOLDS_AFTER = -5;

/** Distance to the page's end within which the browser itself moves the page when the header folds. */
const END = 160;

const isAtEnd = (y: number, { contentSize, layoutMeasurement }: NativeScrollEvent): boolean =>
  contentSize.height - layoutMeasurement.height - y < END;

/**
 * Follows a page's scrolling outside of React: a view that reads it is drawn again when that state changes, not with
 * every pixel, and the page itself never.
 */
export function homeScroll() {
  const state = observable(AT_TOP);
  const fade = new Animated.Value(1);
  let opacity = 1;
  let anchor = 0;

  function isHeadFoldedAt(y: number): boolean {
    const moved = y - anchor;
    if (!isHybris || moved > FAR.down || moved < FAR.up) anchor = y;
    if (y <= 1) return false;
    if (isHybris ? moved > FOLDS_AFTER : moved > 0 && y > FOLDS_BELOW) return true;
    return moved < (isHybris ? 0 : UNFOLDS_AFTER) ? false : state.get().isHeadFolded;
  }

  function isButtonSmallAt(y: number): boolean {
    if (y > SMALL_BELOW) return true;
    return y < LARGE_ABOVE ? false : state.get().isButtonSmall;
  }

  function fadeAt(y: number): void {
    const next = Math.min(1, Math.max(0, 1 - y / FADED_AT));
    if (next === opacity) return;
    opacity = next;
    fade.setValue(next);
  }

  function changeState(newState: ScrollState): void {
    if (!looksSame(newState, state.get())) state.set(newState);
  }

  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
      const { y } = nativeEvent.contentOffset;
      fadeAt(y);
      const { isHeadFolded } = state.get();
      const isFolded = isHeadFoldedAt(y);
      // Asking for the page's height makes a browser measure it, so avoid it.
      const isHeld = isFolded !== isHeadFolded && isAtEnd(y, nativeEvent);
      changeState({
        isHeadFolded: isHeld ? isHeadFolded : isFolded,
        isButtonSmall: isButtonSmallAt(y),
        isAway: y > AWAY_BELOW,
      });
    },
    /** A new page begins at its top. */
    reset(): void {
      anchor = 0;
      fadeAt(0);
      changeState(AT_TOP);
    },
    /** Opacity of the picture behind the departments: 1 at the top of the page, then down to 0. */
    fade,
    get: state.get,
    subscribe: state.subscribe,
  };
}

export type HomeScroll = ReturnType<typeof homeScroll>;
