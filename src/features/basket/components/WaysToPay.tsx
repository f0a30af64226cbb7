import { View } from 'react-native';
import { PaymentLogoStrip } from '@/components/payment/PaymentLogoStrip';
import { FontIcon } from '@/components/text/FontIcon';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper, GlobalMessageKeys } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { openMonthly } from './openMonthly';

/** With what the basket can be paid, before anybody goes to the checkout to find out. */
export function WaysToPay({ cart }: { cart: Cart }) {
  const { t } = useTranslation();
  const onMonthlyPress = openMonthly(cart, useAppNavigation());
  return (
    <Card title={t('checkOut:waysYouPay')} testID="waysToPay">
      <PaymentLogoStrip />
      {onMonthlyPress && (
        <LinkText type="small" onPress={onMonthlyPress} style={styles.link} testID="icoToolTip">
          {ConfigHelper.getGlobalMessage(GlobalMessageKeys.BASKET_USP)}
        </LinkText>
      )}
      {cart.isAmountAvailableForGiftCardRedemption && cart.totalPrice.value > 0 && (
        <View style={styles.row}>
          <FontIcon name="gift-cards" size={18} color={theme.colors.coolGray} testID="icoGiftCard" />
          <Text type="small" style={styles.quiet} testID="txtGiftCard">
            {t('checkOut:giftCardRedeem')}
          </Text>
        </View>
      )}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  quiet: { flex: 1, color: colors.gray },
}));
