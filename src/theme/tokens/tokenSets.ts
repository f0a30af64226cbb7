/*
 * Assembles the tokens of a theme for one language. The rows, with their semantic colours, are
 * built once when the module loads and hold both languages; a lookup then picks the row and the
 * language. Each lookup returns a new outer object, but its parts are shared with other callers
 * and must not be changed in place.
 */
import type { ThemeId } from '@/config/conceptThemes';
import { core } from './core';
import { dvFont, kvFont, pwFont, rzFont, type TokenFont, tlFont, tlnewFont, zqFont } from './fonts';
import {
  dvColors,
  kvColors,
  lgcyColors,
  pwColors,
  rzColors,
  tlColors,
  tlnewColors,
  zqColors,
} from './palettes';
import { type SemanticToken, semanticToken } from './semantic';
import { type Typographies, type Typography, usual, wide } from './typography';

export interface TokenSet {
  semantic: SemanticToken;
  typography: Typography;
  font: TokenFont['en'];
  buttonRadius: number;
}

/**
 * The optional last entry is the button radius; a row without it gets usualRadius when tokenSet
 * unpacks it.
 */
type Row = [SemanticToken, Typographies, TokenFont, number?];

const { '2x': usualRadius, '3x': tilloRadius } = core.radius;

const plain: Row = [semanticToken(lgcyColors), usual, pwFont];

/**
 * The extra id is what resolveTilloDesignToken picks when only the product page has the new
 * design.
 */
type TokenSetId = ThemeId | 'tl_theme_legacy';

/**
 * The Record type makes an id without a row a compile error, so tokenSet needs no fallback.
 */
const table: Record<TokenSetId, Row> = {
  zento_theme: [semanticToken(zqColors, zqColors.neutrals[1000]), wide, zqFont],
  pw_theme: [semanticToken(pwColors), usual, pwFont],
  dv_theme: [semanticToken(dvColors), usual, dvFont],
  tl_theme: [semanticToken(tlnewColors), wide, tlnewFont, tilloRadius],
  tl_theme_legacy: [semanticToken(tlColors), usual, tlFont, tilloRadius],
  kv_theme: [semanticToken(kvColors), usual, kvFont],
  rz_theme: [semanticToken(rzColors), usual, rzFont],
  ob_theme: plain,
  fk_theme: plain,
  voltari_theme: plain,
  legacy: plain,
};

export function tokenSet(id: TokenSetId, language: 'en' | 'ar'): TokenSet {
  const [semantic, typography, font, buttonRadius = usualRadius] = table[id];
  return { semantic, typography: typography[language], font: font[language], buttonRadius };
}
