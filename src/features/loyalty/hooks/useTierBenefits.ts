import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import { OvantiUserTierUtils } from '../tierLook';

export interface TierBenefit {
  /** Per cent more points. */
  extraOffers?: string;
  /** Per cent off at partners. */
  offerValue?: string;
}

export type BenefitsOf = (tier: string) => TierBenefit | undefined;

/** Published benefits of each tier. The entry tier has another code there. */
export function useTierBenefits(): BenefitsOf {
  const { tierInformations = {} } = (useSelector(UserSelector.getTierBenefitInfo) ?? {}) as {
    tierInformations?: Partial<Record<string, TierBenefit>>;
  };
  return (tier) => {
    const name = OvantiUserTierUtils.normalizeTier(tier);
    return tierInformations[name === 'CLASSIC' ? 'member' : name.toLowerCase()];
  };
}
