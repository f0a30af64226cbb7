import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import {
  type ComponentProps,
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions, View } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { ProductTile } from '@/components/product/ProductTile';
import { GAP, shapeIn, tileWidth, wideShape } from '@/components/product/tileSize';
import type { SearchProduct } from '@/models/SearchProduct';
import { FlashList } from '@/platform/FlashList';
import { createStyles } from '@/theme/createStyles';
import { type GridInsert, type GridRow, gridRows } from './gridRows';
import { PICTURE_GAP, PictureTile } from './PictureTile';

export type ProductGridRef = FlashListRef<GridRow>;

/** What a tile has besides the product's own facts. */
export type TileParts = Pick<
  ComponentProps<typeof ProductTile>,
  'onPictureTurned' | 'overPicture' | 'corner' | 'children'
>;

interface Props {
  products: readonly SearchProduct[];
  /** "PORTRAIT", "SQUARE" or "LANDSCAPE". */
  imageFormat: string;
  onProductPress: (product: SearchProduct, index: number) => void;
  /** Bare pictures, edge to edge. */
  isPictures?: boolean;
  onProductHeld?: (product: SearchProduct, index: number) => void;
  /** Number of lines for a name. */
  nameLines?: number;
  /** Number of products in the complete listing, if some of them get a row of their own. */
  totalWithWideTiles?: number;
  inserts?: readonly GridInsert[];
  onEndReached?: () => void;
  /** Called with the visible products whenever they change. */
  onSeen?: (products: readonly SearchProduct[]) => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  header?: ReactElement;
  footer?: ReactElement;
  tilePartsOf?: (product: SearchProduct) => TileParts;
  /** Space for the parts that float over the list. */
  topSpace?: number;
  ref?: Ref<ProductGridRef>;
}

const SEEN_WHEN = { itemVisiblePercentThreshold: 10, minimumViewTime: 10 };

const keyOf = ({ id }: GridRow): string => id;
const kindOf = ({ kind }: GridRow): string => kind;

/** Every long list of products: rows of tiles, of which only those near the screen are drawn. */
export const ProductGrid = memo(function ProductGrid({
  products,
  imageFormat,
  onProductPress,
  isPictures = false,
  onProductHeld,
  nameLines,
  totalWithWideTiles,
  inserts,
  onEndReached,
  onScroll,
  onSeen,
  header,
  footer,
  tilePartsOf,
  topSpace = 0,
  ref,
}: Props) {
  useWindowDimensions();
  const columns = isPictures ? 3 : 2;
  const [fullWidth, width] = [tileWidth(1), tileWidth(columns)];
  const rows = useMemo(
    () => gridRows(products, { columns, totalWithWideTiles, inserts }),
    [products, columns, totalWithWideTiles, inserts],
  );

  const renderRow = useCallback(
    ({ item: row }: { item: GridRow }) => {
      if (row.kind === 'insert') return row.insert.render();
      if (isPictures)
        return (
          <View style={styles.pictures}>
            {row.products.map((product, at) => (
              <PictureTile
                key={at}
                product={product}
                index={row.start + at}
                shape={shapeIn(imageFormat, product)}
                onPress={onProductPress}
                onLongPress={onProductHeld}
              />
            ))}
          </View>
        );
      const isWide = row.kind === 'wide';
      return (
        <View style={styles.row}>
          {row.products.map((product, at) => (
            <ProductTile
              key={at}
              product={product}
              index={row.start + at}
              nameLines={nameLines}
              width={isWide ? fullWidth : width}
              shape={isWide ? wideShape : shapeIn(imageFormat, product)}
              onPress={onProductPress}
              buttons={3}
              {...tilePartsOf?.(product)}
            />
          ))}
        </View>
      );
    },
    [isPictures, onProductHeld, fullWidth, width, nameLines, imageFormat, onProductPress, tilePartsOf],
  );

  const list = useRef<ProductGridRef>(null);
  useImperativeHandle(ref, () => list.current as ProductGridRef, []);
  // Otherwise the first scroll does this, and fails if a filter has removed rows by then.
  useEffect(() => list.current?.recordInteraction(), []);

  const latestSeen = useLatest(onSeen);
  const reportSeen = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<GridRow>[] }) =>
      latestSeen.current?.(
        viewableItems.flatMap(({ item }) => (item.kind === 'insert' ? [] : item.products)),
      ),
    [latestSeen],
  );

  return (
    <FlashList
      ref={list}
      data={rows}
      renderItem={renderRow}
      keyExtractor={keyOf}
      getItemType={kindOf}
      // Otherwise a new list would scroll to a product of the old one.
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={onEndReached}
      onEndReachedThreshold={1.5}
      onScroll={onScroll}
      viewabilityConfig={SEEN_WHEN}
      onViewableItemsChanged={reportSeen}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={{ paddingTop: topSpace }}
      testID="productGrid"
    />
  );
});

const styles = createStyles(({ layout }) => ({
  pictures: { flexDirection: 'row', gap: PICTURE_GAP, marginBottom: PICTURE_GAP },
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: layout.screenPadding },
}));
