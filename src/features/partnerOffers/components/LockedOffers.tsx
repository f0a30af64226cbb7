import { View } from 'react-native';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OvantiUserTierUtils } from '@/features/loyalty/tierDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Placeholder for an offer of a higher tier. */
export const LockedVoucher = () => (
  <View style={styles.ticket} testID="lockedVoucher">
    <Picture source={Images.lock} resizeMode="contain" style={styles.icon} />
    <View style={styles.cut} />
    <View style={styles.bars}>
      <View style={[styles.bar, styles.short]} />
      <View style={[styles.bar, styles.long]} />
    </View>
    <View style={[styles.notch, styles.before]} />
    <View style={[styles.notch, styles.after]} />
  </View>
);

/** Names the tier that unlocks the offers, in its colours. */
export function LockedOfferEarningsComponent({ nextTier }: { nextTier?: string }) {
  const { t } = useTranslation();
  const colour = OvantiUserTierUtils.getTierInk(nextTier);
  const tierName = nextTier ? t(OvantiUserTierUtils.getUserTierDisplayTextKey(nextTier)) : '';
  return (
    <LinearGradient
      colors={OvantiUserTierUtils.getTierGradient(nextTier)}
      towards="end"
      style={styles.callOut}
      testID="lockedCallOut"
    >
      <Picture source={Images.lock} resizeMode="contain" tintColor={colour} style={styles.icon} />
      <Text textType="bold" style={[styles.words, { color: colour }]}>
        {t(tierName ? 'myAccount:lockedTierText' : 'myAccount:lockedOffer', { tierName })}
      </Text>
    </LinearGradient>
  );
}

const NOTCH = 16;

const styles = createStyles(({ colors }) => ({
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 70,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: colors.veryLightGray,
  },
  icon: { width: 30, height: 30 },
  cut: { height: '100%', borderStartWidth: 1, borderStyle: 'dashed', borderColor: colors.lightGray },
  bars: { flex: 1, gap: 8 },
  bar: { height: 18, borderRadius: 4, backgroundColor: colors.lightGray, opacity: 0.6 },
  short: { width: '40%' },
  long: { width: '65%' },
  notch: {
    position: 'absolute',
    top: 35 - NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: colors.white,
  },
  before: { start: -NOTCH / 2 },
  after: { end: -NOTCH / 2 },
  callOut: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 12 },
  words: { textAlign: 'center', fontSize: ConfigHelper.getLanguage() === 'en' ? 18 : 12 },
}));
