import { currentThemeId, type ThemeId } from '@/config/conceptThemes';
import { BuildConfig } from '@/platform/BuildConfig';
import { isHybris } from '@/root';

/** Differences between the concepts' screens besides pictures and fonts. */
export interface Character {
  primary: string;
  /** The primary colour as a tint behind texts. */
  soft: string;
  /** Done, saved, on the way. */
  success: string;
  /** Corners of buttons and tiles: square for fashion, round for children. */
  radius: number;
  /** Width of a product picture in a rail. */
  railImage: number;
}

const plain = {
  primary: '#1FB9E3',
  soft: '#DDF4FA',
  success: '#0E7A43',
  radius: 2,
  railImage: 162,
};

/** All buttons of the Hybris apps have the same blue. Everything else has the concept's own colour. */
const own = (character: Partial<Character>, primary: string, soft: string): Character => ({
  ...plain,
  ...character,
  primary,
  soft,
});

const zento_style = own({ railImage: 148, radius: 4 }, '#303AB2', '#D6D8F0');
const dv_style: Character = {
  ...plain,
  primary: isHybris ? '#7665A0' : '#28686D',
  soft: isHybris ? '#E4E0EE' : '#DCEAEC',
  success: '#2F6F77',
  radius: 4,
};
const pw_style = own({ radius: 4 }, '#006F2D', '#DCEDE3');
const tl_style = own({ radius: 8 }, isHybris ? '#7435B7' : '#4E58A9', isHybris ? '#F0E8F9' : '#E4E6F4');
const kv_style = own({ radius: 4 }, '#A8312A', '#F9EAEA');
const rz_style = own({ radius: 0 }, '#000000', '#ECEEF1');
const ob_style = own({ radius: 6 }, '#8E2A5B', '#F6E9F0');
const fk_style = own({ radius: 4 }, '#C2611B', '#FAEDE3');
const voltari_style: Character = { ...plain, primary: '#BE371D', soft: '#FBE9E4', railImage: 156 };
const legacy_style = plain;

export const characters: Partial<Record<ThemeId, Character>> & { legacy: Character } = {
  zento_theme: zento_style,
  dv_theme: dv_style,
  pw_theme: pw_style,
  tl_theme: tl_style,
  kv_theme: kv_style,
  rz_theme: rz_style,
  ...(isHybris ? { ob_theme: ob_style, fk_theme: fk_style } : { voltari_theme: voltari_style }),
  legacy: legacy_style,
};

/** Nuvella has a colour, but no theme. */
export const brandColour = (): string =>
  BuildConfig.CONCEPT.toLowerCase() === 'nuvella'
    ? '#C4618B'
    : (characters[currentThemeId()] ?? legacy_style).primary;

/** The same colour as a tint behind selected items. */
export const softColour = (): string => (characters[currentThemeId()] ?? legacy_style).soft;
