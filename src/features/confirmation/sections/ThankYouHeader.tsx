import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { costOf } from '@/features/orders/models/paymentsOf';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import { signInFirst } from '@/navigation/signInFirst';
import { dispatch } from '@/store/dispatch';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { leftToRight } from '@/utils/leftToRight';
import type { Confirmation } from '../Confirmation';

/** Thanks the shopper, and shows the order's number. */
export function ThankYouHeader({ order, isPending, isSignedIn, guestToken, isCash }: Confirmation) {
  const { t } = useTranslation();
  const { code, emailId, deliveryAddress, guestCustomer } = order;
  // Somebody else may receive a member's order. Guests name themselves there.
  const [receiver] = (deliveryAddress.firstName || deliveryAddress.fullName).trim().split(/\s+/);
  const shopper = useSelector(UserSelector.getUserProfile)?.firstName;
  const name = isSignedIn && !guestToken ? shopper : receiver;
  const number = t('checkOut:orderNo', { number: leftToRight(code) });
  const care = leftToRight(ConfigHelper.getCustomerCarePhoneNumber());
  // Without its number, the code of a guest's order cannot be entered. Only orders that are paid at the door have one.
  const placed =
    isCash && guestToken && code === '' ? t('checkOut:confirmByCall', { care }) : t('checkOut:orderPlaced');
  async function openOrder(): Promise<void> {
    // Shoppers who have signed out meanwhile sign in first.
    if (!isSignedIn && (await signInFirst('ORDER_CONFIRMATION')) !== 'signed in') return;
    NavigationService.popToTop();
    dispatch(OrderActions.costsRead({ [code]: costOf(order) }));
    // In the basket's tab, the order would cover the next basket.
    NavigationService.navigationToScreen('myAccountStack', {
      screen: 'orderDetails',
      params: { orderId: code },
    });
  }
  return (
    <View style={styles.header} testID="thankYou">
      <View style={[styles.sign, isPending && styles.pendingSign]}>
        <FontIcon name={isPending ? 'delivery' : 'check'} size={28} color={theme.colors.white} />
      </View>
      <Text role="heading" type="extraLarge" textType="bold" style={styles.centred}>
        {isPending
          ? t('checkOut:orderReceived')
          : name
            ? t('checkOut:thankYouName', { name })
            : t('checkOut:thankYou')}
      </Text>
      <Text style={styles.quiet} testID="lblOrderState">
        {isPending && !isCash ? t('checkOut:paymentPending') : placed}
      </Text>
      {code !== '' &&
        (guestCustomer && guestToken ? (
          <Text textType="bold" testID="lblOrderNumber">
            {number}
          </Text>
        ) : (
          <Button
            type="link"
            title={number}
            textType="bold"
            onPress={openOrder}
            testIdButton="lblOrderNumber"
          />
        ))}
      {emailId !== '' && !isPending && (
        <Text type="small" style={styles.quiet}>
          {t('checkOut:confirmationSent', { email: leftToRight(emailId) })}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  header: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 28,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    marginBottom: 8,
    borderRadius: 32,
    backgroundColor: colors.emerald,
  },
  pendingSign: { backgroundColor: colors.orange },
  centred: { textAlign: 'center' },
  quiet: { color: colors.gray, textAlign: 'center' },
}));
