import { getConceptName } from './build';
import type { ConceptCode } from './countries';

/** The ids under which styles, colours, pictures and tokens are kept. */
export const conceptThemes = {
  tillo: 'tl_theme',
  pellan: 'pw_theme',
  korvi: 'kv_theme',
  ombrin: 'ob_theme',
  fennick: 'fk_theme',
  razzel: 'rz_theme',
  dovrin: 'dv_theme',
  zento: 'zento_theme',
  voltari: 'voltari_theme',
  /** The design from before there were themes. */
  nuvella: 'legacy',
} as const satisfies Record<ConceptCode, string>;

export type ThemeId = (typeof conceptThemes)[ConceptCode];

export const isDovrin = (): boolean => getConceptName() === 'dovrin';

export const currentThemeId = (): ThemeId => conceptThemes[getConceptName()];
