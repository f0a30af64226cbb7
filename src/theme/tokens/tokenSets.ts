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

type Row = [SemanticToken, Typographies, TokenFont, number?];

const { '2x': usualRadius, '3x': tilloRadius } = core.radius;

const table: Record<string, Row> & { default: Row } = {
  zento_theme: [semanticToken(zqColors, { main: 700, cta: zqColors.neutrals[1000] }), wide, zqFont],
  pw_theme: [semanticToken(pwColors, { main: 800 }), usual, pwFont],
  dv_theme: [semanticToken(dvColors, { main: 800 }), usual, dvFont],
  tl_theme: [semanticToken(tlnewColors, { main: 700 }), wide, tlnewFont, tilloRadius],
  tl_theme_legacy: [semanticToken(tlColors, { main: 800 }), usual, tlFont, tilloRadius],
  kv_theme: [semanticToken(kvColors, { main: 800 }), usual, kvFont],
  rz_theme: [semanticToken(rzColors, { main: 1000 }), usual, rzFont],
  default: [semanticToken(lgcyColors, { main: 800 }), usual, pwFont],
};

export function tokenSet(themeId: string, language: 'en' | 'ar'): TokenSet {
  const row = (Object.hasOwn(table, themeId) && table[themeId]) || table.default;
  const [semantic, typography, font, buttonRadius = usualRadius] = row;
  return { semantic, typography: typography[language], font: font[language], buttonRadius };
}
