import { type PropsWithChildren, type Ref, useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { FlatList } from './FlatList';
import { type LongPageProps, USUAL_HEIGHT } from './LongPageProps';

const heights = new WeakMap<object, number>();

/**
 * A row below the edge of the screen, rendered with low priority so that the page scrolls smoothly. Until then it
 * reserves the height that it last had.
 */
function Later({ row, children }: PropsWithChildren<{ row: object }>) {
  const isDue = useDeferredValue(true, false);
  const [height] = useState(() => heights.get(row) ?? USUAL_HEIGHT);
  return (
    <View
      onLayout={({ nativeEvent }) => isDue && heights.set(row, nativeEvent.layout.height)}
      style={!isDue && { height }}
    >
      {isDue && children}
    </View>
  );
}

/** A page of many rows. A phone renders only those near the screen. */
export function LongPage<Row extends object>({
  ref,
  rows,
  keyOf,
  renderRow,
  firstRows,
  header,
  footer,
  refreshControl,
  ...scroll
}: LongPageProps<Row>) {
  return (
    <FlatList
      {...scroll}
      ref={ref as Ref<FlatList<Row>>}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item, index }) =>
        index < firstRows ? renderRow(item) : <Later row={item}>{renderRow(item)}</Later>
      }
      initialNumToRender={firstRows}
      maxToRenderPerBatch={1}
      windowSize={5}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={refreshControl}
      // Content that loads above the shopper's place doesn't move what is below.
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 10 }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="on-drag"
    />
  );
}
