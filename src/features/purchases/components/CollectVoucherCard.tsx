/*
 * Shows a tappable card with the discount and validity of an order's voucher, and opens the
 * details sheet with the same two texts. The discount comes from the order first and from the
 * configuration second. hasCollectVoucher tells whether the voucher is on offer; the card does not
 * ask it itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Order } from '@/features/orders/models/Order';
import { isOrderOver } from '@/features/orders/models/shipmentsOfOrder';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { DateUtil } from '@/utils/DateUtil';
import { readAmount } from '@/utils/money';
import { CncVoucherDetailsSheet } from './CncVoucherDetailsSheet';

/** An order's voucher is offered while it can still be collected. */
export const hasCollectVoucher = (order: Order): boolean =>
  order.collectVoucher !== undefined &&
  ConfigHelper.getCncVoucherConfig().cncVoucherDisplay &&
  !isOrderOver(order);

/** The reward for collecting the order. */
export function CollectVoucherCard({ order }: { order: Order }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // The fallbacks let the card render without throwing for an order that has no voucher.
  const { offerDiscount, validity = '' } = order.collectVoucher ?? {};
  // A discount that reads as 0 counts as missing, because || passes over it, and the configured
  // one is shown instead.
  const offer = t('myAccount:discountText', {
    discountPercent: readAmount(offerDiscount) || ConfigHelper.getCncDiscount(),
  });
  // On Hybris an empty validity stays empty, and the card then leaves out its second line. A
  // validity for which dayMonthYear gives an empty text goes into the message as it came.
  // Elsewhere the text is the same for each order.
  const until = isHybris
    ? validity && ConfigHelper.getCNCGenericMessage(DateUtil.dayMonthYear(validity) || validity)
    : t('myAccount:expiresTextZento');
  return (
    <View style={styles.around}>
      <Touchable onPress={() => setOpen(true)} style={styles.card} testID="collectVoucher">
        <Picture source={Images.offersImage} resizeMode="contain" style={styles.sign} />
        <View style={styles.words}>
          <Text textType="bold">{offer}</Text>
          {until !== '' && <Text type="small">{until}</Text>}
        </View>
        <OnwardSign />
      </Touchable>
      <CncVoucherDetailsSheet isVisible={isOpen} onClose={() => setOpen(false)} offer={offer} until={until} />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  around: { padding: layout.screenPadding, backgroundColor: colors.white },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.lightCream,
  },
  sign: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
}));
