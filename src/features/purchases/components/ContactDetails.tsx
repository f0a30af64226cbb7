/*
 * Lists name, email and mobile number as rows of label and value. Name and number are taken from
 * the delivery address, the email from the order itself.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { phoneText } from '@/features/address/book/addressText';
import type { Order } from '@/features/orders/models/Order';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';

/** The buyer of a gift card. */
export function ContactDetails({ order }: { order: Order }) {
  const { t } = useTranslation();
  // Texts are finished here, before the filter below looks at them. It drops a row only when its
  // text is exactly empty, so the card may hold fewer than three.
  const rows = [
    [t('myAccount:fullName'), order.deliveryAddress.firstName],
    [t('myAccount:email'), leftToRight(order.emailId)],
    [t('myAccount:mobileNumber'), phoneText(order.deliveryAddress)],
  ];
  return (
    <Card testID="contactDetails">
      {rows
        .filter(([, value]) => value !== '')
        .map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text isQuiet>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
    </Card>
  );
}

/**
 * Wrapping lets a long value, such as an email, move below its label.
 */
const styles = createStyles(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  value: { flexShrink: 1 },
}));
