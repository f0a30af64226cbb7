import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { AddableTile } from '@/components/product/AddableTile';
import { ProductRail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { railShape } from '@/components/product/tileSize';
import {
  kindOf,
  type ProductRecommendations,
  tabsOf,
} from '@/features/experiments/models/ProductRecommendations';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { type RailEvents, useRailReports } from './useRailReports';
import { engineSlot, useRailTitle } from './useRailTitle';
import { useReached } from './useReached';
import { useTileOf } from './useTileOf';

const WIDTH = 144;
const keyOf = ({ id }: SearchProduct, index: number) => `${id}_${index}`;

interface Props {
  /** Draws nothing without a rail, or without products in it. */
  rail: ProductRecommendations | null;
  events?: RailEvents;
  /** True once the shopper has scrolled to the rail. Without it the rail detects this itself. */
  isReached?: boolean;
  /** The page's name in analytics. Without it, the tiles have no button for favourites. */
  heartsOn?: string;
  /** Opens the shopper's lists. The opened sheet must outlive the rail, because a sign-in replaces it. */
  onListPress?: (product: SearchProduct) => void;
  onProductPress: (product: SearchProduct, index: number) => void;
  /** Adds a product without opening it. */
  onAddPress?: (product: SearchProduct) => void;
}

/** Products that the engine recommends, side by side. */
export function RecommendationRail({
  rail,
  events = {},
  isReached,
  heartsOn,
  onListPress,
  onProductPress,
  onAddPress,
}: Props) {
  const tileOf = useTileOf();
  const tiles = useMemo(() => rail?.products.map(tileOf) ?? [], [rail, tileOf]);
  const hasTabs = useSelector(ExperimentSelector.getTabsForRailExperience);
  const kinds = useMemo(() => (hasTabs && rail ? tabsOf(rail.products.map(kindOf)) : []), [hasTabs, rail]);
  const title = useRailTitle(engineSlot(events.listType, rail?.template), rail?.title ?? '');

  const frame = useRef<View>(null);
  const isSeen = useReached(frame, tiles.length > 0, isReached) && tiles.length > 0;
  const report = useRailReports(rail, events, { title, isSeen });

  const latest = useLatest({
    press(product: SearchProduct) {
      // Position among all products, whichever kind is shown.
      const index = tiles.indexOf(product);
      report(product, index);
      onProductPress(product, index);
    },
    onAddPress,
    onListPress,
  });
  const isAddable = onAddPress !== undefined;
  const isListable = onListPress !== undefined;
  const shape = railShape();
  // Keeps the same list, because choices on the page would redraw all tiles otherwise.
  const products = useMemo(
    () => (
      <ProductRail
        title={title}
        products={tiles}
        keyOf={keyOf}
        tileWidth={WIDTH}
        kinds={kinds}
        isOfKind={(product, kind) => rail !== null && kindOf(rail.products[tiles.indexOf(product)]) === kind}
        renderTile={(product, index) => (
          <AddableTile
            product={product}
            onAddPress={isAddable ? (added) => latest.current.onAddPress?.(added) : undefined}
          >
            <ProductTile
              product={product}
              index={index}
              width={WIDTH}
              shape={shape}
              onPress={(pressed) => latest.current.press(pressed)}
              corner={
                heartsOn && (
                  <HeartCorner
                    product={product}
                    page={heartsOn}
                    onListPress={isListable ? () => latest.current.onListPress?.(product) : undefined}
                  />
                )
              }
            />
          </AddableTile>
        )}
      />
    ),
    [title, tiles, kinds, rail, isAddable, isListable, shape, heartsOn, latest],
  );

  if (!rail || tiles.length === 0) return null;
  return (
    <View ref={frame} style={styles.rail} testID={`rail_${rail.template}`}>
      {products}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  rail: { paddingTop: 16, backgroundColor: colors.white },
}));
