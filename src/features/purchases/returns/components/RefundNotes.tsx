/*
 * Explains before a refund what the shopper won't get back. Each possible deduction is paired with
 * a test of the refund option, and those that apply are listed in a box. Hybris shows a
 * description of the process above it, while Broadleaf shows nothing at all if nothing is kept.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { RefundOption } from '@/features/orders/returns/RefundDestination';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

/** Tells whether the shop keeps the fee for cash. Hybris names the refunded part, Broadleaf the kept part. */
const keepsCashFee = ({ refundPaymentCost: cost }: RefundOption): boolean =>
  isHybris ? cost === 0 : (cost ?? 0) > 0;

/** Explains a refund, with the amounts that the shop keeps. */
export function RefundNotes({ option }: { option: RefundOption }) {
  const { t } = useTranslation();
  const voucher = option.nonRefundablePromoVoucherAmount;
  // Each entry holds a name, whether the shop keeps it, and perhaps an amount. With a voucher of
  // 20, a refunded delivery cost of 0 and no kept cash fee, two rows remain: the promo code with
  // its price and the delivery fee by name alone. A missing delivery cost or cash fee doesn't
  // count as kept, since only a real 0 or, for cash in Broadleaf, a positive number does.
  const keptAmounts = (
    [
      ['checkOut:promoCode', voucher !== 0, voucher],
      ['checkOut:codCharges', keepsCashFee(option)],
      ['checkOut:deliveryFee', option.refundDeliveryCost === 0],
    ] as [TextKey, boolean, number?][]
  ).filter(([, isKept]) => isKept);
  return (
    <>
      {isHybris && (
        <View style={styles.block}>
          <Text textType="bold">{t('checkOut:refundProcessTitle')}</Text>
          <Text isQuiet>{t('checkOut:refundProcessDescription')}</Text>
        </View>
      )}
      {keptAmounts.length > 0 && (
        <View style={[styles.block, styles.box]} testID="notRefunded">
          <Text textType="bold">{t('checkOut:nonRefundTitle')}</Text>
          {keptAmounts.map(([name, , amount]) => (
            <View key={name} style={styles.row}>
              <Text style={styles.name}>{t(name)}</Text>
              {amount !== undefined && <Text>{priceText(amount)}</Text>}
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 6 },
  box: { padding: 16, borderRadius: 12, backgroundColor: colors.snow },
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
}));
