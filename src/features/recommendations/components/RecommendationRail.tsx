import { type ComponentProps, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ProductRail } from '@/components/product/ProductRail';
import { kindOf, type ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { type RailButtons, RailProductTile } from './RailProductTile';
import { type RailEvents, useRailReports } from './useRailReports';
import { engineSlot, useRailTitle } from './useRailTitle';
import { useReached } from './useReached';
import { useTileOf } from './useTileOf';

interface Props extends RailButtons {
  /** Draws nothing without a rail, or without products in it. */
  rail: ProductRecommendations | null;
  events?: RailEvents;
  /** True once the shopper has scrolled to the rail. Without it the rail detects this itself. */
  isReached?: boolean;
  /** False where the title is drawn above the rail. */
  hasTitle?: boolean;
  /** Opens all products. */
  action?: ComponentProps<typeof ProductRail>['action'];
  onProductPress: (product: SearchProduct, index: number) => void;
}

/** Products that the engine recommends, side by side. */
export function RecommendationRail({
  rail,
  events = {},
  isReached,
  hasTitle = true,
  action,
  onProductPress,
  ...buttons
}: Props) {
  const tileOf = useTileOf();
  const tiles = useMemo(() => rail?.products.map(tileOf) ?? [], [rail, tileOf]);
  const hasTabs = useSelector(ExperimentSelector.getTabsForRailExperience);
  const title = useRailTitle(engineSlot(events.listType, rail?.template), rail?.title ?? '');

  const frame = useRef<View>(null);
  const isSeen = useReached(frame, tiles.length > 0, isReached) && tiles.length > 0;
  const report = useRailReports(rail, events, { title, isSeen });

  if (!rail || tiles.length === 0) return null;
  function press(product: SearchProduct): void {
    // Position among all products, whichever kind is shown.
    const index = tiles.indexOf(product);
    report(product, index);
    onProductPress(product, index);
  }
  return (
    <View ref={frame} style={styles.rail} testID={`rail_${rail.template}`}>
      <ProductRail
        title={hasTitle ? title : ''}
        products={tiles}
        action={action}
        kindOf={hasTabs ? (product) => kindOf(rail.products[tiles.indexOf(product)]) : undefined}
        renderTile={(product, index) => (
          <RailProductTile {...buttons} product={product} index={index} onPress={press} />
        )}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  rail: { paddingTop: 16, backgroundColor: colors.white },
}));
