import { type Ref, startTransition, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Drawing } from './Drawing';
import { type LongPageProps, USUAL_HEIGHT } from './LongPageProps';
import { ScrollView } from './ScrollView';
import { spareTime } from './spareTime';

/** Milliseconds to wait for the visible part. */
const REST_MS = 1500;

/**
 * A page of many rows. A browser keeps them all. They are rendered one by one in idle time, and aren't laid out while
 * they are far from the screen. Once the page is at rest they are laid out one by one too, so that nothing is left to
 * do when they scroll into view.
 */
export function LongPage<Row extends object>({
  ref,
  rows,
  keyOf,
  renderRow,
  firstRows,
  header,
  footer,
  contentContainerStyle,
  ...scroll
}: LongPageProps<Row>) {
  const [count, setCount] = useState(firstRows);
  const isWhole = count >= rows.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each row that has come brings the next one.
  useEffect(() => {
    if (isWhole) return;
    let isWanted = true;
    spareTime().then(() => isWanted && startTransition(() => setCount((drawn) => drawn + 1)));
    return () => {
      isWanted = false;
    };
  }, [isWhole, count]);

  const firstRow = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows are asleep again.
  useEffect(() => {
    if (!isWhole) return;
    let isWanted = true;
    const wakeAll = async () => {
      const page = (firstRow.current as unknown as Element | null)?.parentElement;
      for (const row of (page?.children ?? []) as Iterable<HTMLElement>) {
        await spareTime();
        if (!isWanted) return;
        row.style.contentVisibility = 'visible';
      }
    };
    const timer = setTimeout(wakeAll, REST_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isWhole, rows]);
  return (
    <View style={styles.frame}>
      <ScrollView
        {...scroll}
        ref={ref as Ref<ScrollView>}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[contentContainerStyle, styles.stacked]}
      >
        <View>{header}</View>
        {rows.slice(0, count).map((row, at) => (
          <View key={keyOf(row)} ref={at === 0 ? firstRow : undefined} style={Drawing.sleeping(USUAL_HEIGHT)}>
            {renderRow(row)}
          </View>
        ))}
        {isWhole && <View>{footer}</View>}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Moves with the page when something above folds. Moving the page itself would redraw everything.
  frame: { flex: 1, willChange: 'transform' } as ViewStyle,
  // Block layout takes a third of the time of a flex column.
  stacked: { display: 'block', contain: 'content' } as unknown as ViewStyle,
});
