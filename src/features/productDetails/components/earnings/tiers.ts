import { OvantiUserTiers, OvantiUserTierUtils } from '@/features/loyalty/tierLook';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import type { ImageName } from '@/theme/images/Images';

/** The tiers of the programme from the first to the highest, each with its sign. */
export const TIERS = [
  { code: OvantiUserTiers.CLASSIC, icon: 'members' },
  { code: OvantiUserTiers.SILVER, icon: 'silver' },
  { code: OvantiUserTiers.GOLD, icon: 'gold' },
  { code: OvantiUserTiers.PLATINUM, icon: 'platinum' },
] as const satisfies readonly { code: string; icon: ImageName }[];

/** Index of a shopper's tier; 0 without a tier. */
export const indexOfTier = (code?: string): number =>
  Math.max(
    0,
    TIERS.findIndex((tier) => tier.code === OvantiUserTierUtils.normalizeTier(code)),
  );

/** Nothing where the answer leaves out that tier. */
export const findTier = ({ tiers }: TierEarnings, code: string) =>
  tiers.find(({ tierName }) => OvantiUserTierUtils.normalizeTier(tierName) === code);
