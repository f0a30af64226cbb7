import { type Ref, startTransition, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { spareTime } from './browser/spareTime';
import { Drawing } from './Drawing';
import { type LongPageProps, USUAL_HEIGHT } from './LongPageProps';

/**
 * A page of many rows. A browser keeps them all and lets those sleep that are far from the screen, so that nothing is
 * left to be made when they come. They are drawn one after the other, whenever nothing else is to do.
 */
export function LongPage<Row extends object>({
  ref,
  rows,
  keyOf,
  renderRow,
  firstRows,
  header,
  footer,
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
  return (
    <ScrollView
      {...scroll}
      ref={ref as Ref<ScrollView>}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {header}
      {rows.slice(0, count).map((row) => (
        <View key={keyOf(row)} style={Drawing.sleeping(USUAL_HEIGHT)}>
          {renderRow(row)}
        </View>
      ))}
      {isWhole && footer}
    </ScrollView>
  );
}
