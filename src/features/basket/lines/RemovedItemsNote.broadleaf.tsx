import { useEffect } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { dismissCartAlert, getCartAlert } from '@/features/cart/broadleaf/cartAlerts';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { useTranslation } from '@/i18n/useTranslation';
import { useRequest } from '@/store/useRequest';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Names products that the cart service has removed because they are no longer sold. A press closes the note. */
export function RemovedItemsNote({ cart }: { cart: Cart }) {
  const { t } = useTranslation();
  const { data: alert, reload } = useRequest(getCartAlert, cart.cartId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each response of the cart service may name others
  useEffect(() => {
    reload();
  }, [cart, reload]);
  if (!alert?.showAlert || alert.productNames.length === 0) return null;

  const dismiss = () => {
    dismissCartAlert(cart.cartId);
    reload();
  };
  return (
    <Touchable onPress={dismiss} aria-label={t('common:close')} style={styles.note} testID="cartAlert">
      <FontIcon name="cancel" size={24} color={theme.colors.errorRed} />
      <ErrorText style={styles.text}>
        {[t('checkOut:unavailableItemRemoved'), ...alert.productNames].join('\n')}
      </ErrorText>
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
