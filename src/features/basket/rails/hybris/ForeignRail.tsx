import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { useFocusedSelector } from '../../hooks/useFocusedSelector';

/** The rail has no events of its own besides those of its products. */
const events = { listType: 'cart_reco' };

interface Props {
  basket: Cart;
  onProductPress: (product: SearchProduct, index: number) => void;
  onAddPress?: (product: SearchProduct) => void;
}

/** Suggests other products that ship from abroad. */
export function ForeignRail({ basket, ...presses }: Props) {
  const dispatch = useDispatch();
  const isOffered =
    useFocusedSelector(RailSelector.isInternationalShipping) &&
    ConfigHelper.isInternationalShippingRailEnabled();
  const [rail] = useFocusedSelector(RailSelector.internationalShippingRecommendations);
  const product = flattenEntries(basket.entries).find(
    (line) => line.product?.isInternationalShippable,
  )?.product;
  const { baseProduct: productId, code: sku, productVariantColor: color } = product ?? {};
  useEffect(() => {
    if (isOffered && productId && sku) {
      dispatch(RailActions.fetchInternationalShipping({ productId, sku, color: color ?? '' }));
    }
  }, [dispatch, isOffered, productId, sku, color]);
  if (!isOffered || !product || !rail) return null;
  return <RecommendationRail rail={rail} events={events} {...presses} />;
}
