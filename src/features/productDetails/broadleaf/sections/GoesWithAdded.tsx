import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { tileFacts } from '@/models/tileFacts';
import { createStyles } from '@/theme/createStyles';
import { railEvents } from '../../components/railEvents';
import type { ProductHistory } from '../../history/useProductHistory';
import { useRailOfProduct } from '../../hooks/useRailOfProduct';

interface Props {
  /** The added product. */
  product: CatalogueProduct;
  history: ProductHistory;
  onLeave: () => void;
}

/** Recommendations in the sheet after an add. */
export function GoesWithAdded({ product: { id: code, sku }, history, onLeave }: Props) {
  const dispatch = useDispatch();
  const { getYouMayAlsoLikeForPrebasket, productOfPreBasketRails } = RailSelector;
  const rail = useRailOfProduct(getYouMayAlsoLikeForPrebasket, code, productOfPreBasketRails);
  useEffect(() => {
    dispatch(RailActions.getYouMayAlsoLikeProductsForPrebasket({ code, sku }));
  }, [code, sku, dispatch]);
  return (
    <View style={styles.rail}>
      <RecommendationRail
        rail={rail}
        events={railEvents.boughtTogether}
        onProductPress={(pressed) => {
          onLeave();
          history.openTile(tileFacts(pressed));
        }}
      />
    </View>
  );
}

// The rail uses the sheet's full width.
const styles = createStyles(({ layout }) => ({ rail: { marginHorizontal: -layout.screenPadding } }));
