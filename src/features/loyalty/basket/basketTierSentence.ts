import { I18nService } from '@/i18n/I18nService';
import type { Loyalty } from '@/models/Loyalty';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import type { TierSentence } from '../components/TierWords';
import { nextTierOf } from '../services/nextTierOf';
import { OvantiUserTierUtils } from '../tierDesign';

/** Value of the basket's goods, and the value from which an order counts for the tier. */
export interface BasketWorth {
  worth: number;
  threshold?: number;
}

/** Effect of the basket on the member's tier, now or with a little more in it. */
export function basketTierSentence(
  member: Pick<Loyalty, 'tierStatus' | 'nextTierName' | 'tierActivity' | 'pendingTranxCount'>,
  { worth, threshold }: BasketWorth,
): TierSentence | undefined {
  const { t } = I18nService;
  const { tierStatus, pendingTranxCount, tierActivity } = member;
  if (!threshold || pendingTranxCount === undefined) return undefined;
  const nextTier = nextTierOf(tierStatus, member.nextTierName, tierActivity);
  const tierName = t(OvantiUserTierUtils.getUserTierDisplayTextKey(nextTier || tierStatus));
  const missingAmount = roundAmount(threshold - worth);
  if (missingAmount > 0) {
    return { text: t('myAccount:addToQualify', { amount: priceText(missingAmount) }), tierName };
  }
  const isLast = pendingTranxCount <= 1;
  const middle = nextTier
    ? t(isLast ? 'myAccount:qualifiesPurchase' : 'myAccount:oneStepCloser')
    : t('myAccount:enjoyBenefits');
  const counts = !nextTier || !isLast ? t('myAccount:itsQualifyingPurchase') : '';
  return { text: t('myAccount:fantastic') + counts + middle, tierName, end: '.' };
}
