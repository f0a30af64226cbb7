import { OvantiUserTiers, OvantiUserTierUtils } from '@/features/loyalty/tierDesign';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import type { ImageName } from '@/theme/images/Images';

/** The tiers of the programme from the first to the highest, each with its sign and its dark colours. */
export const TIERS = [
  { code: OvantiUserTiers.CLASSIC, icon: 'members', colours: ['#4d5a52', '#7c8b82'] },
  { code: OvantiUserTiers.SILVER, icon: 'silver', colours: ['#5b6670', '#87929c'] },
  { code: OvantiUserTiers.GOLD, icon: 'gold', colours: ['#8a6414', '#b08326'] },
  { code: OvantiUserTiers.PLATINUM, icon: 'platinum', colours: ['#23272b', '#59616a'] },
] as const satisfies readonly { code: string; icon: ImageName; colours: readonly string[] }[];

/** Index of a shopper's tier; 0 without a tier. */
export const indexOfTier = (code?: string): number =>
  TIERS.findIndex((tier) => tier.code === OvantiUserTierUtils.normalizeTier(code));

/** Nothing where the answer leaves out that tier. */
export const findTier = ({ tiers }: TierEarnings, code: string) =>
  tiers.find(({ tierName }) => OvantiUserTierUtils.normalizeTier(tierName) === code);
