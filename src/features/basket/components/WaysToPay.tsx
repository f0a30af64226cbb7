/*
 * Lists the ways to pay for the basket in one card: the payment logos, then a link about monthly
 * payment and a gift card hint where they apply.
 */
import { PaymentLogoStrip } from '@/components/payment/PaymentLogoStrip';
import { LinkText } from '@/components/text/LinkText';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { GiftCardHint } from './GiftCardHint';
import { monthlyPressHandler } from './instalments';

export function WaysToPay({ cart }: { cart: Cart }) {
  const { t } = useTranslation();
  // Without a handler for this cart the link is left out, so it is never shown as dead text. The
  // navigation hook is called as an argument and so runs on every render.
  const onMonthlyPress = monthlyPressHandler(cart, useAppNavigation());
  // The gift card hint needs both the cart's flag and a total above 0, since a basket that costs
  // nothing leaves nothing to redeem against.
  return (
    <Card title={t('checkOut:waysYouPay')} testIdTitle="txtWaysToPay" testID="waysToPay">
      <PaymentLogoStrip />
      {onMonthlyPress && (
        <LinkText type="small" onPress={onMonthlyPress} style={styles.link} testID="icoToolTip">
          {ConfigHelper.getGlobalMessage('basket_usp')}
        </LinkText>
      )}
      {cart.isAmountAvailableForGiftCardRedemption && cart.totalPrice.value > 0 && <GiftCardHint />}
    </Card>
  );
}

const styles = createStyles(() => ({ link: { textDecorationLine: 'underline' } }));
