import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { theme } from '@/theme/theme';

export const OvantiUserTiers = {
  MEMBER: 'MEMBER',
  CLASSIC: 'CLASSIC',
  SILVER: 'SILVER',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
} as const;

type Tier = 'CLASSIC' | 'SILVER' | 'GOLD' | 'PLATINUM';

/** Arabic responses may name the tier in place of its code. */
const HIGHER_TIERS: Partial<Record<string, Tier>> = {
  SILVER: 'SILVER',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
  الفضية: 'SILVER',
  الذهبية: 'GOLD',
  البلاتينية: 'PLATINUM',
};

/** The entry tier has two codes; no code means the entry tier too. */
const tierOf = (code = ''): Tier => HIGHER_TIERS[code.toUpperCase()] ?? 'CLASSIC';

const NAMES: Record<Tier, TextKey> = {
  CLASSIC: 'myAccount:classicTier',
  SILVER: 'myAccount:silverTier',
  GOLD: 'myAccount:goldTier',
  PLATINUM: 'myAccount:platinum_Tier',
};

/** "GOLD Tier", or "المستوى الذهبي" */
export function tierTitle(code?: string): string {
  const tier = tierOf(code);
  return I18nService.t('myAccount:tierTitle', { code: tier, name: I18nService.t(NAMES[tier]) });
}

function coloursOf(code?: string) {
  const { colors } = theme;
  const colours = {
    CLASSIC: [colors.classicTierGradient, colors.memberBackground, colors.classicBorderColor],
    SILVER: [colors.silverTierGradient, colors.silverBackground, colors.silverBorderColor],
    GOLD: [colors.goldTierGradient, colors.goldBackground, colors.goldBorderColor],
    PLATINUM: [colors.platinumTierGradient, colors.platinumBackground, colors.platinumBorderColor],
  } as const;
  const [gradient, ground, border] = colours[tierOf(code)];
  return { gradient, ground, border };
}

/** Colours and texts of each tier, in any spelling of its code. */
export const OvantiUserTierUtils = {
  getTierGradient: (code?: string): readonly string[] => coloursOf(code).gradient,
  /** Background of a whole page. */
  getTierGround: (code?: string): string => coloursOf(code).ground,
  getTierBorderColor: (code?: string): string => coloursOf(code).border,
  /** Text colour on the tier's gradient. */
  getTierInk: (code?: string): string =>
    ['GOLD', 'PLATINUM'].includes(tierOf(code)) ? theme.colors.white : theme.colors.jaguar,
  normalizeTier: (code?: string): string => tierOf(code),
  getUserTierDisplayTextKey: (code?: string): TextKey => NAMES[tierOf(code)],
  isEntryTier: (code?: string): boolean => tierOf(code) === 'CLASSIC',
};
