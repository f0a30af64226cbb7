import { core } from './core';
import { dvFont, kvFont, pwFont, rzFont, type TokenFont, tlFont, tlnewFont, zqFont } from './fonts';
import {
  DVSemanticToken,
  KVSemanticToken,
  LGCYSemanticToken,
  PWSemanticToken,
  RZSemanticToken,
  type SemanticToken,
  TLNEWSemanticToken,
  TLSemanticToken,
  ZQSemanticToken,
} from './semantic';
import { type Typographies, type Typography, usual, wide } from './typography';

export interface TokenSet {
  semantic: SemanticToken;
  typography: Typography;
  font: TokenFont['en'];
  buttonRadius: number;
}

type Row = [SemanticToken, Typographies, TokenFont, number?];

const { rounded } = core.radius;

const table: Record<string, Row> & { default: Row } = {
  zento_theme: [ZQSemanticToken, wide, zqFont],
  pw_theme: [PWSemanticToken, usual, pwFont],
  dv_theme: [DVSemanticToken, usual, dvFont],
  tl_theme: [TLNEWSemanticToken, wide, tlnewFont, rounded],
  tl_theme_legacy: [TLSemanticToken, usual, tlFont, rounded],
  kv_theme: [KVSemanticToken, usual, kvFont],
  rz_theme: [RZSemanticToken, usual, rzFont],
  default: [LGCYSemanticToken, usual, pwFont],
};

export function tokenSet(themeId: string, language: 'en' | 'ar'): TokenSet {
  const row = (Object.hasOwn(table, themeId) && table[themeId]) || table.default;
  const [semantic, typography, font, buttonRadius = core.radius['1x']] = row;
  return { semantic, typography: typography[language], font: font[language], buttonRadius };
}
