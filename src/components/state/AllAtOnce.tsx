import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useReducer,
  useState,
} from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ListSkeleton } from './ListSkeleton';

/** Parts that are later take their places when they come. */
const TIMEOUT_MS = 3000;

const CountAwaited = createContext<(change: number) => void>(() => {});

interface Props {
  children: ReactNode;
  /** What points at the parts. */
  afterwards?: ReactNode;
}

/** Parts of a page below each other. They come into sight together, or they would push each other away from the finger. */
export function AllAtOnce({ children, afterwards }: Props) {
  // One for the first drawing: only then is it known what else is awaited.
  const [awaited, count] = useReducer((sum: number, change: number) => sum + change, 1);
  useLayoutEffect(() => count(-1), []);
  const [isOver, setOver] = useState(false);
  const isWaiting = awaited > 0 && !isOver;
  // Behind another page much is not even asked for.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isWaiting) setOver(true);
    if (!isWaiting || !isFocused) return;
    const timer = setTimeout(() => setOver(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, isFocused]);
  return (
    <CountAwaited value={count}>
      {isWaiting && <ListSkeleton />}
      <View style={isWaiting ? styles.hidden : styles.parts}>{children}</View>
      {!isWaiting && afterwards}
    </CountAwaited>
  );
}

/** Stands for a part that is on its way. */
export function Awaited() {
  const count = useContext(CountAwaited);
  useLayoutEffect(() => {
    count(1);
    return () => count(-1);
  }, [count]);
  return null;
}

const styles = createStyles(() => ({ parts: { gap: 16 }, hidden: { display: 'none' } }));
