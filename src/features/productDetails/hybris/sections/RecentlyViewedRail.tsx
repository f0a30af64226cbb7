import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { useTileOf } from '@/features/recommendations/components/useTileOf';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { shopperOf } from '@/store/shopper';
import { useOptionalData } from '@/store/useOptionalData';
import { ViewedRail } from '../../components/ViewedRail';

interface Props {
  product: ProductDetail;
  onProductPress: (product: SearchProduct) => void;
}

/** Products that the shopper viewed before this one, from the shop's own list. */
export function RecentlyViewedRail({ product: { code }, onProductPress }: Props) {
  const viewedProducts = useOptionalData(
    ProductDetailService.getRecentlyViewedProducts,
    `${code} ${useSelector(shopperOf)}`,
  );
  const tileOf = useTileOf();
  const tiles = useMemo(
    () => viewedProducts?.products.filter((other) => other.code !== code).map(tileOf) ?? [],
    [viewedProducts, code, tileOf],
  );
  return <ViewedRail tiles={tiles} heartsOn="ProductDetails" onProductPress={onProductPress} />;
}
