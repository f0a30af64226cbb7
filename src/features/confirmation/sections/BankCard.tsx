/*
 * Chooses between a general nudge for the card, a reminder for its holders, and nothing, depending
 * on the membership and on how the order was paid.
 */
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';
import { PointsCard } from '@/features/loyalty/components/PointsCard';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import type { Confirmation } from '../Confirmation';

/** The bank's card, which would have earned more points. Only Hybris tells whether it has paid. */
export function BankCard({ order }: Confirmation) {
  const { t } = useTranslation();
  const { loyalty } = useMembership();
  // Also taken while the membership is still unknown, so a holder may get the nudge first.
  if (!isHybris || !loyalty?.isCBCCUser) return <CbccNudgeComponent isFrom="order_confirmation" />;
  // A holder who has just used the card needs no reminder.
  if (order.paidWithCbcc || !ConfigHelper.isNordanCobrandCardEnabled()) return null;
  return (
    <PointsCard testID="cardReminder">
      <Text>
        {t('myAccount:earn')}
        <Text textType="bold">{t('myAccount:moreOvanti')}</Text>
        {t('myAccount:nextPurchase')}
      </Text>
    </PointsCard>
  );
}
