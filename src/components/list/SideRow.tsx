import { type ReactElement, startTransition, useState } from 'react';
import { View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Width of every item. */
  itemWidth: number;
  gap: number;
  testID?: string;
}

/**
 * A short row that scrolls sideways. Pages have many of them and few are ever scrolled, so hidden items are rendered
 * only then. Their space is reserved from the start.
 */
export function SideRow<Item>({ items, keyOf, renderItem, itemWidth, gap, testID }: Props<Item>) {
  const [isWhole, setWhole] = useState(false);
  const { width } = theme.viewport;
  // All items are rendered while the window's size is unknown.
  const visibleCount = width > 0 ? Math.ceil(width / (itemWidth + gap)) : items.length;
  const hiddenCount = isWhole ? 0 : Math.max(0, items.length - visibleCount);
  const complete = hiddenCount > 0 ? () => startTransition(() => setWhole(true)) : undefined;
  return (
    <ScrollView
      horizontal
      onScroll={complete}
      scrollEventThrottle={16}
      onTouchStart={complete}
      onFocus={complete}
      showsHorizontalScrollIndicator={false}
      style={Drawing.sideRow}
      contentContainerStyle={[styles.row, { gap }]}
      testID={testID}
    >
      {items.slice(0, items.length - hiddenCount).map((item, index) => (
        <View key={keyOf(item, index)}>{renderItem(item, index)}</View>
      ))}
      {hiddenCount > 0 && <View style={{ width: hiddenCount * (itemWidth + gap) - gap }} />}
    </ScrollView>
  );
}

const styles = createStyles(({ layout }) => ({ row: { paddingHorizontal: layout.screenPadding } }));
