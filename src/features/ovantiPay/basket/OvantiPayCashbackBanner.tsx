import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  amount: number;
  /** False where the member must open a wallet first. */
  hasWallet?: boolean;
}

/** Cashback that the basket brings, and what the shopper still has to do for it. */
export function OvantiPayCashbackBanner({ amount, hasWallet }: Props) {
  const { t } = useTranslation();
  const { isSignedIn, loyalty, isKnown } = useMembership();
  const isLinked = loyalty?.isLinkedToUser === true;
  let nextStep: TextKey | undefined;
  if (!isSignedIn) nextStep = 'ovantiPayWallet:basketCbBannerGuestUser';
  else if (!(hasWallet ?? (isLinked || !isKnown)))
    nextStep = isLinked
      ? 'ovantiPayWallet:cashbackUnlinkedGiftCard'
      : 'ovantiPayWallet:basketCbBannerNotLinked';
  return (
    <View style={styles.banner} testID="cashbackBanner">
      <View style={styles.row}>
        <Text textType="bold" style={[styles.good, styles.fill]}>
          {t('ovantiPayWallet:cashbackAmount')}
        </Text>
        <Text textType="bold" style={styles.good} testID="txtCashback">
          {priceText(amount)}
        </Text>
      </View>
      {nextStep && (
        <Text type="small" textType="bold" testID="txtCashbackStep">
          {t(nextStep)}
        </Text>
      )}
      <Text type="small" isQuiet>
        {t('orderReturnRefund:cashbackPendingText')}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  banner: { gap: 4 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  good: { color: colors.emerald },
}));
