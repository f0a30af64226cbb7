import { currentThemeId } from '@/config/conceptThemes';
import { I18nService } from '@/i18n/I18nService';
import { perSetting } from '../perSetting';
import { type TokenSet, tokenSet } from './tokenSets';

interface Current {
  tokens: TokenSet;
  /** The flags of the last switch that took effect. */
  flags?: string;
  switches: number;
}

const language = () => (I18nService.isRTL ? 'ar' : 'en');

const current = perSetting((): Current => ({ tokens: tokenSet(currentThemeId(), language()), switches: 0 }));

/** The current concept's tokens, which change with the Tillo switch. */
export const designTokens = (): TokenSet => current().tokens;

/** Counts the switches, for values derived from tokens. */
export const tokenSwitches = (): number => current().switches;

/** Tillo's new design, its earlier one, or none of its own; other concepts keep their tokens. */
export function resolveTilloDesignToken(isTilloRevamp: boolean, isProductPageRevamp: boolean): void {
  const now = current();
  const flags = `${isTilloRevamp}/${isProductPageRevamp}`;
  if (now.flags === flags || currentThemeId() !== 'tl_theme') return;
  now.flags = flags;
  now.switches += 1;
  const themeId = isTilloRevamp ? 'tl_theme' : isProductPageRevamp ? 'tl_theme_legacy' : 'legacy';
  now.tokens = tokenSet(themeId, language());
}
