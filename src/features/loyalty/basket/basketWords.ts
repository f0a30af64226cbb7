import { I18nService } from '@/i18n/I18nService';
import type { Loyalty } from '@/models/Loyalty';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import type { TierSentence } from '../components/TierWords';
import { nextTierOf } from '../services/nextTierOf';
import { OvantiUserTierUtils } from '../tierLook';

/** Value of the basket's goods, and the value from which an order counts for the tier. */
export interface BasketWorth {
  worth: number;
  threshold?: number;
}

/** The amount missing until the purchase counts; nothing where there is no minimum. */
const missingToCount = ({ worth, threshold = 0 }: BasketWorth): number =>
  threshold > 0 ? Math.max(0, roundAmount(threshold - worth)) : 0;

/** Effect of the basket on the member's tier, now or with a little more in it. */
export function basketWords(
  member: Pick<Loyalty, 'tierStatus' | 'nextTierName' | 'tierActivity' | 'pendingTranxCount'>,
  basket: BasketWorth,
): TierSentence | undefined {
  const { t } = I18nService;
  if (!basket.threshold) return undefined;
  const { tierStatus, pendingTranxCount, tierActivity } = member;
  const nextTier = nextTierOf(tierStatus, member.nextTierName, tierActivity);
  const tierName = t(OvantiUserTierUtils.getUserTierDisplayTextKey(nextTier || tierStatus));
  const missingAmount = missingToCount(basket);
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
