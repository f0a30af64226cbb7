import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { skuOfChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import { useTierEarnings } from '../../hooks/useTierEarnings';
import type { HeadingFacts, PageFacts } from '../pageFacts';
import { LinkRow } from './LinkRow';

/** Points for the chosen article. Members see them where their tier counts, everybody else always. */
export function Earnings({ page: { choice } }: HeadingFacts) {
  const { loyalty } = useMembership();
  const isShown = !loyalty?.isLinkedToUser || loyalty.isTierBenefitEnabled;
  if (!choice || !isShown || !ConfigHelper.shouldShowPdpNudge()) return null;
  return <EarningsStrip article={skuOfChoice(choice)} />;
}

export const hasCashback = ({ side: { cashback } }: HeadingFacts): boolean => Boolean(cashback);

export const Cashback = ({ side: { cashback } }: HeadingFacts) => (
  <View style={styles.cashback} testID="cashback">
    <Picture source={Images.ovantiCoin} resizeMode="contain" style={styles.coin} />
    <Text type="small" textType="bold">
      {cashback}
    </Text>
  </View>
);

/** Banks whose cards offer monthly payments. */
export function BankPlans({ page: { pageOpener } }: PageFacts) {
  const { t } = useTranslation();
  const title = t('discovery:cardInstalments');
  const open = pageOpener(ConfigHelper.getBankEmiUrl(), title);
  return open ? (
    <LinkRow picture={Images.installment} title={title} onPress={open} testID="btnBankPlans" />
  ) : null;
}

/** Points that the bank's card would add. */
export function BankCard({ sku }: PageFacts) {
  const earnings = useTierEarnings(sku);
  return (
    <CbccNudgeComponent isFrom="pdp" cbccOvantiPoints={earnings?.cardPoints} containerStyle={styles.card} />
  );
}

const styles = createStyles(() => ({
  cashback: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  coin: { width: 18, height: 18 },
  card: { marginHorizontal: 0 },
}));
