import { testProps } from '@/components/AutomationUtils';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';

interface Props {
  product: SearchProduct;
  /** Missing where the shop adds on the product's page only. */
  onAddPress?: (product: SearchProduct) => void;
}

/** What one can do with a listed product without opening it: keep it, or put it into the basket. */
export function TileCorner({ product, onAddPress }: Props) {
  const { t } = useTranslation();
  return (
    <HeartCorner product={product} page={ListNamesForScreens.productList} hasLists>
      {onAddPress && !product.isGiftCardProduct && (
        <Touchable
          onPress={() => onAddPress(product)}
          hitSlop={6}
          style={styles.button}
          aria-label={t('discovery:addListed', { product: product.name })}
          {...testProps(`quickAdd_${product.id}`)}
        >
          <FontIcon name="plus" size={14} />
        </Touchable>
      )}
    </HeartCorner>
  );
}

const styles = createStyles(({ colors }) => ({
  button: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white90,
  },
}));
