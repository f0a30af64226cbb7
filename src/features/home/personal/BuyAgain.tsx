import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { ProductRail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { shapeOf } from '@/components/product/tileSize';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { ObjectMapper } from '@/models/ObjectMapper';
import { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { GACustomDimensionKey } from '@/utils/AppConstants';
import { openRecommended } from './openRecommended';

const TILE = 144;
const keyOf = ({ id }: SearchProduct) => id;

/** What the shopper has bought before, a press away from the basket. */
export function BuyAgain() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const stored = useSelector(UserSelector.getBuyAgainProducts);
  useEffect(() => {
    if (isSignedIn) dispatch(UserActions.fetchBuyAgainProducts());
  }, [dispatch, isSignedIn]);

  const products = useMemo(() => ObjectMapper.deserializeArray(SearchProduct, stored ?? []), [stored]);
  const title = t('common:buyItAgain');
  const { add, sheet } = useQuickAdd(
    { listId: '', listName: title, listType: GACustomDimensionKey.categoryListing, listQuery: '' },
    true,
  );
  if (!isSignedIn || products.length === 0) return null;
  const shape = shapeOf(ConfigHelper.getSquareImage() ? 'SQUARE' : 'PORTRAIT');
  return (
    <View style={styles.rail} testID="buyAgain">
      <ProductRail
        title={title}
        products={products}
        keyOf={keyOf}
        tileWidth={TILE}
        renderTile={(product, index) => (
          <View style={styles.tile}>
            <ProductTile
              product={product}
              index={index}
              width={TILE}
              shape={shape}
              onPress={() => openRecommended(product, index, { name: '', title })}
            />
            {add && (
              <Button
                type="ghost"
                size="small"
                title={t('discovery:addToBasket')}
                aria-label={t('discovery:addListed', { product: product.name })}
                onPress={() => add(product)}
                viewClassName="checkout:ctaGhost"
                textClassName="checkout:ctaText"
                containerStyle={styles.button}
                testIdButton={`quickAdd_${product.id}`}
              />
            )}
          </View>
        )}
      />
      {sheet}
    </View>
  );
}

const styles = createStyles(() => ({
  rail: { paddingTop: 28 },
  // The buttons of a row stand on one line.
  tile: { flex: 1, justifyContent: 'space-between' },
  button: { marginTop: -8 },
}));
