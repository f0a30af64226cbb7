import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { ConfigHelper } from '@/config/ConfigHelper';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { RoundButton } from '@/features/favourites/components/RoundButton';
import { useTranslation } from '@/i18n/useTranslation';
import { isGiftCard } from '@/models/isGiftCard';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

interface Props {
  product: SearchProduct;
  /** Missing where products can only be added on their own page. */
  onAddPress?: (product: SearchProduct) => unknown;
  /** Text of a button below the tile, which replaces the icon for adding. */
  addTitle?: string;
}

/** Buttons on a product's tile: save it, or put it into the basket. */
export function TileCorner({ product, onAddPress, addTitle }: Props) {
  const { t } = useTranslation();
  const canBeAdded = onAddPress && !isGiftCard(product);
  const hasPlusButton = isHybris || ConfigHelper.isNewPlpAtc();
  const { isBusy, onPress } = useBusyPress(() => onAddPress?.(product));
  const addProps = {
    onPress,
    'aria-label': t('discovery:addListed', { product: product.name }),
  };
  return (
    <>
      <HeartCorner product={product} page="ProductSearch" hasLists={!isHybris}>
        {canBeAdded && !addTitle && hasPlusButton && (
          <RoundButton {...addProps} icon="plus" isBusy={isBusy} testID={`quickAdd_${product.id}`} />
        )}
      </HeartCorner>
      {canBeAdded && addTitle && (
        <Button
          {...addProps}
          isBusy={isBusy}
          type="ghost"
          size="small"
          title={addTitle}
          containerStyle={styles.words}
          testIdButton={`quickAdd_${product.id}`}
        />
      )}
    </>
  );
}

const styles = createStyles(() => ({
  // Same distance above the words as below the button.
  words: { marginTop: -8, marginBottom: 20 },
}));
