import { ActivityIndicator } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { useLastingPress } from '@/components/button/useLastingPress';
import { FontIcon } from '@/components/text/FontIcon';
import { ConfigHelper } from '@/config/ConfigHelper';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ListNamesForScreens } from '@/utils/AppConstants';

interface Props {
  product: SearchProduct;
  /** Missing where the shop adds on the product's page only. */
  onAddPress?: (product: SearchProduct) => unknown;
  /** Puts the way into the basket below the tile, in words. */
  addTitle?: string;
}

/** What one can do with a listed product without opening it: keep it, or put it into the basket. */
export function TileCorner({ product, onAddPress, addTitle }: Props) {
  const { t } = useTranslation();
  const canBeAdded = onAddPress && !product.isGiftCardProduct;
  const hasSign = isHybris || ConfigHelper.isNewPlpAtc();
  const { isBusy, onPress } = useLastingPress(() => onAddPress?.(product));
  const add = {
    onPress,
    'aria-label': t('discovery:addListed', { product: product.name }),
  };
  return (
    <>
      <HeartCorner product={product} page={ListNamesForScreens.productList} hasLists={!isHybris}>
        {canBeAdded && !addTitle && hasSign && (
          <Touchable
            {...add}
            aria-busy={isBusy}
            hitSlop={6}
            style={styles.button}
            {...testProps(`quickAdd_${product.id}`)}
          >
            {isBusy ? (
              <ActivityIndicator aria-hidden size="small" color={theme.colors.black} />
            ) : (
              <FontIcon name="plus" size={14} />
            )}
          </Touchable>
        )}
      </HeartCorner>
      {canBeAdded && addTitle && (
        <Button
          {...add}
          isBusy={isBusy}
          type="ghost"
          size="small"
          title={addTitle}
          viewClassName="checkout:ctaGhost"
          textClassName="checkout:ctaText"
          containerStyle={styles.words}
          testIdButton={`quickAdd_${product.id}`}
        />
      )}
    </>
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
  // As far below the price as the next row is below the button.
  words: { marginTop: -8, marginBottom: 20 },
}));
