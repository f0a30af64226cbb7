import { View } from 'react-native';
import { PaymentLogoStrip } from '@/components/payment/PaymentLogoStrip';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Ways to pay for the product. Vendors with their own delivery take no cash. */
export function WaysToPay({ isDropShip }: { isDropShip: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.ways}>
      <Text textType="bold" testID="txtWaysToPay">
        {t('checkOut:waysYouPay')}
      </Text>
      <PaymentLogoStrip isWithoutCash={isDropShip} />
    </View>
  );
}

const styles = createStyles(() => ({ ways: { gap: 8, alignItems: 'flex-start' } }));
