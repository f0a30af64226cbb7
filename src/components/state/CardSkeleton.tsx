import { createContext, type ReactNode, useContext, useLayoutEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Skeleton } from './Skeleton';

const CountAwaited = createContext<((change: number) => void) | undefined>(undefined);

/**
 * Cards below each other. Those below a missing one come into sight with it, so that nothing moves on the screen. Until
 * all have come, the column is one screen high.
 */
export function CardColumn({ children }: { children: ReactNode }) {
  const [awaited, count] = useReducer((sum: number, change: number) => sum + change, 0);
  const isUnfinished = awaited > 0;
  // What is asked for again after a failure takes no room until it is there.
  const [isOver, setIsOver] = useState(false);
  useLayoutEffect(() => (isUnfinished ? () => setIsOver(true) : undefined), [isUnfinished]);
  return (
    <CountAwaited value={isOver ? undefined : count}>
      <View style={[styles.column, isUnfinished && styles.unfinished]}>{children}</View>
    </CountAwaited>
  );
}

/** Outline of a card that is on its way. It pushes those below it out of the column. */
export function CardSkeleton() {
  const count = useContext(CountAwaited);
  useLayoutEffect(() => {
    count?.(1);
    return () => count?.(-1);
  }, [count]);
  if (!count) return null;
  const { layout, viewport } = theme;
  const x = layout.screenPadding;
  const card = { x, y: 0, width: viewport.width - 2 * x, height: 120, radius: 12 };
  return <Skeleton blocks={[card]} testID="cardSkeleton" />;
}

const styles = createStyles(({ viewport }) => ({
  column: { gap: 16 },
  unfinished: { height: viewport.height, overflow: 'hidden' },
}));
