import {
  cloneElement,
  createContext,
  type ReactElement,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
} from 'react';
import { Dimensions, type ScrollViewProps, type View } from 'react-native';

interface Tracker {
  subscribe: (look: () => void) => () => void;
}

const TrackerContext = createContext<Tracker | undefined>(undefined);
/** Milliseconds between two looks while a list moves. */
const LOOK_PAUSE_MS = 150;

/** Surrounds a list whose items want to know when they become visible. */
export function ViewportTracker({ children }: { children: ReactElement<ScrollViewProps> }) {
  const looks = useRef(new Set<() => void>()).current;
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);

  const lookSoon = () => {
    waiting.current ??= setTimeout(() => {
      waiting.current = undefined;
      for (const look of looks) look();
    }, LOOK_PAUSE_MS);
  };
  const tracker = useMemo(
    () => ({
      subscribe: (look: () => void) => {
        looks.add(look);
        return () => looks.delete(look);
      },
    }),
    [looks],
  );

  const { onScroll, onLayout } = children.props;
  return (
    <TrackerContext value={tracker}>
      {cloneElement(children, {
        scrollEventThrottle: 16,
        onScroll: (event) => {
          onScroll?.(event);
          lookSoon();
        },
        onLayout: (event) => {
          onLayout?.(event);
          lookSoon();
        },
      })}
    </TrackerContext>
  );
}

/** Calls back when half of a view becomes visible or hidden, until the listener stops. */
export function useInViewport(
  view: RefObject<View | null>,
  onChange: (isVisible: boolean, stop: () => void) => void,
  isWatching = true,
): void {
  const tracker = useContext(TrackerContext);
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!isWatching) return;
    if (!tracker) {
      // Without a surrounding list nobody reports movement, so everything drawn counts as seen.
      change(true, () => {});
      return;
    }
    let wasVisible: boolean | undefined;
    const stop = () => subscription();
    const look = () =>
      view.current?.measureInWindow((_x, y, _width, height) => {
        const middle = y + height / 2;
        const isVisible = middle > 0 && middle < Dimensions.get('window').height;
        if (isVisible === wasVisible) return;
        wasVisible = isVisible;
        change(isVisible, stop);
      });
    const subscription = tracker.subscribe(look);
    look();
    return stop;
  }, [view, tracker, isWatching]);
}
