import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ProductRail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { shapeOf } from '@/components/product/tileSize';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductService } from '@/features/product/services/ProductService';
import { tileOf } from '@/features/recommendations/components/railTile';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { Logger } from '@/utils/Logger';

interface Props {
  product: ProductDetail;
  onProductPress: (product: SearchProduct) => void;
}

const WIDTH = 144;

/** What the shopper looked at before this product. */
export function RecentlyViewedRail({ product: { code }, onProductPress }: Props) {
  const { t } = useTranslation();
  const [products, setProducts] = useState<SearchProduct[]>([]);
  useEffect(() => {
    let isCurrent = true;
    ProductService.getRecentlyViewedProducts(true).then(
      ({ products: viewed }) => {
        if (isCurrent) setProducts(viewed.filter((other) => other.code !== code).map(tileOf));
      },
      (error) => Logger.info('What was viewed before is not known', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [code]);
  if (products.length === 0) return null;
  const shape = shapeOf(ConfigHelper.getSquareImage() ? 'SQUARE' : 'PORTRAIT');
  return (
    <View style={styles.rail} testID="rail_RECENTLY_VIEWED">
      <ProductRail
        title={t('common:recentlyViewed')}
        products={products}
        keyOf={({ id }) => id}
        tileWidth={WIDTH}
        renderTile={(product, index) => (
          <ProductTile product={product} index={index} width={WIDTH} shape={shape} onPress={onProductPress} />
        )}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ rail: { paddingTop: 16, backgroundColor: colors.white } }));
