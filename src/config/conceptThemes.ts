import { BuildConfig } from '@/platform/BuildConfig';

/** The ids under which styles, colours, pictures and tokens are kept. */
export const conceptThemes = {
  Tillo: 'tl_theme',
  Pellan: 'pw_theme',
  Korvi: 'kv_theme',
  Ombrin: 'ob_theme',
  Fennick: 'fk_theme',
  Razzel: 'rz_theme',
  Dovrin: 'dv_theme',
  Zento: 'zento_theme',
  Voltari: 'voltari_theme',
  Legacy: 'legacy',
} as const;

export type ThemeId = (typeof conceptThemes)[keyof typeof conceptThemes];

const ids: Record<string, ThemeId> = Object.fromEntries(
  Object.entries(conceptThemes).map(([concept, id]) => [concept.toLowerCase(), id]),
);

export const isDovrin = (): boolean => BuildConfig.CONCEPT.toLowerCase() === 'dovrin';

/** Concepts without their own theme, such as Nuvella, keep the look from before there were themes. */
export const currentThemeId = (): ThemeId => ids[BuildConfig.CONCEPT.toLowerCase()] ?? conceptThemes.Legacy;
