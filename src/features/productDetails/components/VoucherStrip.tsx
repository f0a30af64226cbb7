import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { VoucherItem } from '@/features/content/models/SegmentVoucherAPI';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Advantage of a voucher, with its code. */
export const VoucherStrip = ({ voucher: { title, voucherCode } }: { voucher: VoucherItem }) => (
  <View style={styles.voucher} testID="voucherStrip">
    <Picture source={Images.iconExclusiveOffer} resizeMode="contain" style={styles.icon} />
    <Text type="small" style={styles.words}>
      {title}
    </Text>
    {voucherCode !== '' && (
      <Text type="small" textType="bold" style={styles.code}>
        {voucherCode}
      </Text>
    )}
  </View>
);

const styles = createStyles(({ colors }) => ({
  voucher: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.silverDark,
  },
  icon: { width: 20, height: 20 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: '45%' },
  code: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: colors.snow },
}));
