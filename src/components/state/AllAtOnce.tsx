import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ListSkeleton } from './ListSkeleton';

/** Parts that take longer appear when they have loaded. */
const TIMEOUT_MS = 3000;
/** Time until a shopper has seen that a late part has moved the others. */
const REACTION_MS = 500;

const CountAwaited = createContext<(change: number) => void>(() => {});

/** Parts that have just moved take no presses, because these were meant for what was there before. */
function useMovedParts() {
  const height = useRef(0);
  const [movedAt, setMovedAt] = useState(0);
  useEffect(() => {
    if (movedAt === 0) return;
    const timer = setTimeout(() => setMovedAt(0), REACTION_MS);
    return () => clearTimeout(timer);
  }, [movedAt]);
  return {
    pointerEvents: movedAt > 0 ? 'none' : 'auto',
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (height.current > 0 && height.current !== layout.height) setMovedAt(Date.now());
      height.current = layout.height;
    },
  } as const;
}

interface Props {
  children: ReactNode;
  /** Shown once the parts are in place, such as hints that point at them. */
  afterwards?: ReactNode;
}

/** Parts of a page that appear together, so that a late one doesn't push another away from the finger. */
export function AllAtOnce({ children, afterwards }: Props) {
  // Starts at 1 for the first render: only then is it known what else is awaited.
  const [awaited, count] = useReducer((sum: number, change: number) => sum + change, 1);
  useLayoutEffect(() => count(-1), []);
  const [isShown, setShown] = useState(false);
  const isWaiting = awaited > 0 && !isShown;
  const movedParts = useMovedParts();
  // Behind another page, many parts don't start to load.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isWaiting) setShown(true);
    if (!isWaiting || !isFocused) return;
    const timer = setTimeout(() => setShown(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, isFocused]);
  return (
    <CountAwaited value={count}>
      {isWaiting && <ListSkeleton />}
      <View {...movedParts} style={isWaiting ? styles.hidden : styles.parts}>
        {children}
      </View>
      {!isWaiting && afterwards}
    </CountAwaited>
  );
}

/** Placeholder for a part that is still loading. */
export function LoadingPart() {
  const count = useContext(CountAwaited);
  useLayoutEffect(() => {
    count(1);
    return () => count(-1);
  }, [count]);
  return null;
}

const styles = createStyles(() => ({ parts: { gap: 16 }, hidden: { display: 'none' } }));
