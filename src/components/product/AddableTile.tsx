import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { isGiftCard } from '@/models/isGiftCard';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { Button } from '../button/Button';
import { useBusyPress } from '../button/useBusyPress';

interface Props {
  product: SearchProduct;
  /** Adds the product to the basket. Left out, the tile has no button. */
  onAddPress?: (product: SearchProduct) => unknown;
  /** The tile. */
  children: ReactNode;
}

/** A tile of a rail with a button for adding below. The buttons of a rail are aligned. */
export function AddableTile({ product, onAddPress, children }: Props) {
  const { t } = useTranslation();
  const add = useBusyPress(() => onAddPress?.(product));
  if (!onAddPress || isGiftCard(product)) return children;
  return (
    <View style={styles.tile}>
      {children}
      <Button
        type="ghost"
        size="small"
        title={t('discovery:addToBasket')}
        aria-label={t('discovery:addListed', { product: product.name })}
        {...add}
        containerStyle={styles.button}
        testIdButton={`quickAdd_${product.id}`}
      />
    </View>
  );
}

const styles = createStyles(() => ({
  tile: { flex: 1, justifyContent: 'space-between' },
  button: { marginTop: -8, marginBottom: 16 },
}));
