import { View } from 'react-native';
import { ProductRail } from '@/components/product/ProductRail';
import { RailProductTile } from '@/features/recommendations/components/RailProductTile';
import { reportPress } from '@/features/recommendations/components/reportPress';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';

interface Props {
  tiles: readonly SearchProduct[];
  /** The page's name in analytics. Without it, the tiles have no button for favourites. */
  heartsOn?: string;
  onProductPress: (product: SearchProduct) => void;
}

/** Products that the shopper viewed before this one. */
export function ViewedRail({ tiles, heartsOn, onProductPress }: Props) {
  const { t } = useTranslation();
  if (tiles.length === 0) return null;
  const title = t('common:recentlyViewed');
  return (
    <View style={styles.rail} testID="rail_RECENTLY_VIEWED">
      <ProductRail
        title={title}
        products={tiles}
        renderTile={(product, index) => (
          <RailProductTile
            product={product}
            index={index}
            heartsOn={heartsOn}
            onPress={() => {
              reportPress(product, index, { title, page: 'pdp' });
              onProductPress(product);
            }}
          />
        )}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ rail: { paddingTop: 16, backgroundColor: colors.white } }));
