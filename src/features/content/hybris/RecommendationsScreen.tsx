import { useMemo } from 'react';
import { ProductTile } from '@/components/product/ProductTile';
import { GAP, railShape, tileWidth } from '@/components/product/tileSize';
import { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { useRailReports } from '@/features/recommendations/components/useRailReports';
import { useTileOf } from '@/features/recommendations/components/useTileOf';
import type { SearchProduct } from '@/models/SearchProduct';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { openRecommended } from '../personal/openRecommended';

/** All products of a rail on the home page, which has reported them as seen. */
export function RecommendationsScreen() {
  const { recommendations = new ProductRecommendations(), slotId } = useParams<'homeRecommendationScreen'>();
  const { title, template: name, products } = recommendations;
  const tileOf = useTileOf();
  const tiles = useMemo(() => products.map(tileOf), [products, tileOf]);
  const report = useRailReports(recommendations, {}, { title, isSeen: false });
  function open(product: SearchProduct, index: number): void {
    report(product, index);
    openRecommended(product, index, { name, title, slotId });
  }
  return (
    <ToolbarPage title={title}>
      <ScrollView contentContainerStyle={styles.grid} testID="recommendedProducts">
        {tiles.map((product, index) => (
          <ProductTile
            key={`${product.id}_${index}`}
            product={product}
            index={index}
            width={tileWidth(2)}
            shape={railShape()}
            onPress={open}
            corner={<HeartCorner product={product} page="Home" />}
          />
        ))}
      </ScrollView>
    </ToolbarPage>
  );
}

const styles = createStyles(({ layout }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, padding: layout.screenPadding },
}));
