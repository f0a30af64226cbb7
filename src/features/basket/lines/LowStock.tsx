import { useEffect } from 'react';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { basketEvents } from '../basketEvents';
import { useCardDesign } from './useCardDesign';

const isLowStock = (stock: number): boolean => stock > 0 && stock <= 10;

/** The few pieces left of an article. Each new number is reported to analytics. */
export function LowStock({ entry }: { entry: CartLine }) {
  const { t } = useTranslation();
  const { isStepped, isTerse } = useCardDesign();
  const { productId, remainingStock, totalStock } = entry;
  // The card without labels tells how many more can be added.
  const stock = isTerse ? remainingStock : totalStock;
  useEffect(() => {
    if (isLowStock(stock)) basketEvents.trackLowStock(productId, isStepped);
  }, [productId, stock, isStepped]);
  if (!isLowStock(stock)) return null;
  return (
    <Text type="small" textType="bold" style={styles.few} testID="txtStock">
      {t('discovery:orderNowLowStock', { stock })}
    </Text>
  );
}

const styles = createStyles(({ colors }) => ({ few: { color: colors.orange } }));
