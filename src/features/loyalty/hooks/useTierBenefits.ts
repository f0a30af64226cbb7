import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { westernDigits } from '@/utils/digits';
import { numberOf } from '@/utils/numberOf';
import { OvantiUserTierUtils } from '../tierDesign';

/** In per cent; 0 without the benefit. */
interface TierBenefit {
  /** More points. */
  extraOffers: number;
  /** Off at partners. */
  offerValue: number;
}

export type BenefitsOf = (tier: string) => TierBenefit;

/** Editors write "20" or "20%". Another text, such as "2X", would make a wrong sentence. */
const readPercent = (text = ''): number => numberOf(westernDigits(text).replace(/[%٪]/, '')) ?? 0;

/** Published benefits of each tier. The entry tier has another code there. */
export function useTierBenefits(): BenefitsOf {
  const { tierInformations = {} } = (useSelector(UserSelector.getTierBenefitInfo) ?? {}) as {
    tierInformations?: Partial<Record<string, { extraOffers?: string; offerValue?: string }>>;
  };
  return (tier) => {
    const name = OvantiUserTierUtils.normalizeTier(tier);
    const { extraOffers, offerValue } =
      tierInformations[name === 'CLASSIC' ? 'member' : name.toLowerCase()] ?? {};
    return { extraOffers: readPercent(extraOffers), offerValue: readPercent(offerValue) };
  };
}
