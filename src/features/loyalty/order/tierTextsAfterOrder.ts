import { I18nService } from '@/i18n/I18nService';
import { DateUtil } from '@/utils/DateUtil';
import { priceText } from '@/utils/priceText';
import type { TierSentence } from '../components/TierWords';
import type { BenefitsOf } from '../hooks/useTierBenefits';
import { OvantiUserTierUtils, tierTitle } from '../tierDesign';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

interface TierTexts {
  title: string;
  /** Above the progress, and below it. */
  lead?: TierSentence;
  outlook?: TierSentence;
}

const { t } = I18nService;

const nameOf = (tier: string): string => t(OvantiUserTierUtils.getUserTierDisplayTextKey(tier));

function benefitsSentence(tier: string, benefitsOf: BenefitsOf): TierSentence | undefined {
  const { extraOffers, offerValue } = benefitsOf(tier);
  const [hasPoints, hasOffers] = [extraOffers > 0, offerValue > 0];
  if (!hasPoints && !hasOffers) return undefined;
  const singleKey = hasPoints ? 'myAccount:tierGivesPoints' : 'myAccount:tierGivesOffers';
  const key = hasPoints && hasOffers ? 'myAccount:tierGives' : singleKey;
  return { text: t(key, { tier: nameOf(tier), extraOffers, offerValue }) };
}

/** Texts for a member after an order: the tier it leads to, and its advantages. */
export function tierTextsAfterOrder(
  { tier, nextTier, pending, isCardHolder, isQualifying, threshold, evaluatedAt }: MembershipAfterOrder,
  benefitsOf: BenefitsOf,
): TierTexts {
  const missingValues = { count: pending, amount: priceText(threshold) };
  const keepSentence = { text: t('myAccount:keepEnjoying') };
  if (isCardHolder) {
    return {
      title: t('myAccount:nordanBenefits'),
      lead: { text: t('myAccount:nordanThankYouOvantiCard') },
      outlook: { text: t('myAccount:nordanExclusivePlatinum') },
    };
  }
  if (isQualifying) {
    const title = t('myAccount:fantastic').trim();
    if (!nextTier) return { title, lead: keepSentence, outlook: benefitsSentence(tier, benefitsOf) };
    if (pending === 0) {
      const lead = { text: t('myAccount:unlocked'), tierName: nameOf(nextTier) };
      return { title, lead, outlook: benefitsSentence(nextTier, benefitsOf) };
    }
    const lead = { text: t('myAccount:oneStepAway') };
    if (threshold === 0) return { title, lead };
    const date = DateUtil.dayMonthYear(evaluatedAt);
    return {
      title,
      lead,
      outlook: {
        text: t('myAccount:moreQualifyingPurchases', missingValues),
        tierName: nameOf(nextTier),
        end: date && t('myAccount:moreUntil', { date }),
      },
    };
  }
  const title = tierTitle(tier);
  if (pending === 0) return { title, lead: keepSentence, outlook: benefitsSentence(tier, benefitsOf) };
  return {
    title,
    lead: nextTier
      ? { text: t('myAccount:qualifyingPurchases', missingValues), tierName: nameOf(nextTier) }
      : { text: t('myAccount:qualifyingToMaintain', missingValues), tierName: nameOf(tier) },
    outlook: benefitsSentence(nextTier || tier, benefitsOf),
  };
}
