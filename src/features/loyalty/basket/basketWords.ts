import { I18nService } from '@/i18n/I18nService';
import type { Loyalty } from '@/models/Loyalty';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import type { TierSentence } from '../components/TierWords';
import { nextTierOf } from '../services/nextTierOf';
import { OvantiUserTierUtils } from '../tierLook';

/** What the goods of a basket come to, and from which worth on an order counts for the tier. */
export interface BasketWorth {
  worth: number;
  threshold?: number;
}

/** What is still missing to a purchase that counts; nothing where none is asked for. */
const missingToCount = ({ worth, threshold = 0 }: BasketWorth): number =>
  threshold > 0 ? Math.max(0, roundAmount(threshold - worth)) : 0;

/** What this basket does for the member's tier, or would do with a little more in it. */
export function basketWords(
  member: Pick<Loyalty, 'tierStatus' | 'nextTierName' | 'tierActivity' | 'pendingTranxCount'>,
  basket: BasketWorth,
): TierSentence | undefined {
  const { t } = I18nService;
  if (!basket.threshold) return undefined;
  const { tierStatus, pendingTranxCount, tierActivity } = member;
  const next = nextTierOf(tierStatus, member.nextTierName, tierActivity);
  const tierName = t(OvantiUserTierUtils.getUserTierDisplayTextKey(next || tierStatus));
  const missing = missingToCount(basket);
  if (missing > 0) {
    return { text: t('myAccount:addToQualify', { amount: priceText(missing) }), tierName };
  }
  const isLast = pendingTranxCount <= 1;
  const middle = next
    ? t(isLast ? 'myAccount:qualifiesPurchase' : 'myAccount:oneStepCloser')
    : t('myAccount:enjoyBenefits');
  const counts = !next || !isLast ? t('myAccount:itsQualifyingPurchase') : '';
  return { text: t('myAccount:fantastic') + counts + middle, tierName, end: '.' };
}
