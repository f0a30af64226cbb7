import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ProductRail } from '@/components/product/ProductRail';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import type { ListFacts } from '@/features/listing/reports/listingTracker';
import { RailProductTile } from '@/features/recommendations/components/RailProductTile';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import { useTranslation } from '@/i18n/useTranslation';
import { readModels } from '@/models/model';
import { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import type { LocalSlotProps } from '../renderer/Widget';
import { openRecommended } from './openRecommended';

interface Props extends Pick<LocalSlotProps, 'slot'> {
  /** List facts for analytics on pages other than home. */
  list?: ListFacts;
  onAdded?: (product: SearchProduct) => void;
}

/** Earlier purchases, each with a button to add it again. */
export function BuyAgain({ list, onAdded }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const stored = useSelector(UserSelector.getBuyAgainProducts);
  useEffect(() => {
    if (isSignedIn) dispatch(UserActions.fetchBuyAgainProducts());
  }, [dispatch, isSignedIn]);

  const products = useEmployeePrices(useMemo(() => readModels(SearchProduct, stored ?? []), [stored]));
  const title = t('common:buyItAgain');
  const { add, sheet } = useQuickAdd(
    list ?? { listId: '', listName: title, listType: 'dept_reco', listQuery: '' },
    { isOffered: true, onAdded },
  );
  if (!isSignedIn || products.length === 0) return null;
  return (
    <View style={styles.rail} testID="buyAgain">
      <ProductRail
        title={title}
        products={products}
        renderTile={(product, index) => (
          <RailProductTile
            product={product}
            index={index}
            onAddPress={add}
            onPress={() => openRecommended(product, index, { name: '', title })}
          />
        )}
      />
      {sheet}
    </View>
  );
}

const styles = createStyles(() => ({
  rail: { paddingTop: 28 },
}));
