import { useEffect, useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { dismissCartAlert, getCartAlert } from '@/features/cart/broadleaf/cartAlerts';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Names products that the cart service has removed because they are no longer sold. A press closes the note. */
export function UnavailableItems({ cart }: { cart: Cart }) {
  const { t } = useTranslation();
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    let isCurrent = true;
    getCartAlert(cart.cartId).then((alert) => {
      if (isCurrent) setNames(alert?.showAlert ? alert.productNames : []);
    });
    return () => {
      isCurrent = false;
    };
  }, [cart]);
  if (names.length === 0) return null;

  const dismiss = () => {
    setNames([]);
    dismissCartAlert(cart.cartId);
  };
  return (
    <Touchable onPress={dismiss} aria-label={t('common:close')} style={styles.note} testID="cartAlert">
      <FontIcon name="cancel" size={24} color={theme.colors.errorRed} />
      <ErrorText style={styles.text}>{[t('checkOut:unavailableItemRemoved'), ...names].join('\n')}</ErrorText>
      <FontIcon name="clear" size={16} color={theme.colors.gray} />
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  note: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.roseWhite,
  },
  text: { flex: 1 },
}));
