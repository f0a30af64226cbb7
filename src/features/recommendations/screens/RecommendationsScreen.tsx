/*
 * Shows the products of one rail as a scrolling grid with two columns. The rail comes complete
 * with the navigation parameters, so nothing is fetched here. Its products become tiles at the
 * shopper's prices, and a press opens the product together with the list it came from.
 */
import { FlatList, useWindowDimensions } from 'react-native';
import { ProductTile } from '@/components/product/ProductTile';
import { railShape } from '@/components/product/tileSize';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { useTileOf } from '../components/useTileOf';

const COLUMNS = 2;
/**
 * Stands between the columns and at both edges, so a row holds COLUMNS + 1 gaps. On a window 390
 * wide a tile gets (390 - 12 * 3) / 2 = 177.
 */
const GAP = 12;

interface Params {
  recommendations: ProductRecommendations;
}

/** All products of a rail. */
export function RecommendationsScreen() {
  // Without a rail the title stays undefined and the grid gets an empty list.
  const { recommendations } = useParams<Params>();
  const tileOf = useTileOf();
  const { width } = useWindowDimensions();
  const shape = railShape();
  const open = (product: SearchProduct) =>
    openProduct(tileFacts(product), {
      from: 'Home',
      list: { listId: '', listName: recommendations?.title, listType: 'pdp_reco' },
    });
  return (
    <ToolbarPage title={recommendations?.title}>
      <FlatList
        data={recommendations?.products.map(tileOf) ?? []}
        numColumns={COLUMNS}
        keyExtractor={({ id }, index) => `${id}_${index}`}
        renderItem={({ item, index }) => (
          <ProductTile
            product={item}
            index={index}
            width={(width - GAP * (COLUMNS + 1)) / COLUMNS}
            shape={shape}
            onPress={open}
          />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  row: { gap: GAP },
  list: { gap: 24, padding: GAP },
}));
