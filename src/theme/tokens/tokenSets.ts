import {
  type ComponentToken,
  dvComponentToken,
  kvComponentToken,
  pwComponentToken,
  rzComponentToken,
  tlnewComponentToken,
  zqComponentToken,
} from './componentTokens';
import { core } from './core';
import { dvFont, kvFont, pwFont, rzFont, type TokenFont, tlFont, tlnewFont, zqFont } from './fonts';
import {
  dvLayoutToken,
  kvLayoutToken,
  type LayoutToken,
  pwLayoutToken,
  rzLayoutToken,
  tlnewLayoutToken,
  zqLayoutToken,
} from './layoutTokens';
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
import {
  DvTypography,
  LgcyTypography,
  PwTypography,
  RzTypography,
  TlnewTypography,
  TlTypography,
  type Typography,
  ZqTypography,
} from './typography';

export interface TokenSet {
  core: typeof core;
  semantic: SemanticToken;
  typography: Typography;
  font: TokenFont['en'];
  layout: LayoutToken;
  component: ComponentToken;
}

type Row = [SemanticToken, Record<'en' | 'ar', Typography>, TokenFont, LayoutToken, ComponentToken];

// Some concepts borrow tables of others, with the colours of their buttons and tabs.
const table: Record<string, Row> & { default: Row } = {
  zento_theme: [ZQSemanticToken, ZqTypography, zqFont, zqLayoutToken, zqComponentToken],
  pw_theme: [PWSemanticToken, PwTypography, pwFont, pwLayoutToken, pwComponentToken],
  dv_theme: [DVSemanticToken, DvTypography, dvFont, dvLayoutToken, dvComponentToken],
  tl_theme: [TLNEWSemanticToken, TlnewTypography, tlnewFont, tlnewLayoutToken, tlnewComponentToken],
  tl_theme_legacy: [TLSemanticToken, TlTypography, tlFont, tlnewLayoutToken, tlnewComponentToken],
  kv_theme: [KVSemanticToken, TlTypography, kvFont, kvLayoutToken, kvComponentToken],
  rz_theme: [RZSemanticToken, RzTypography, rzFont, rzLayoutToken, rzComponentToken],
  default: [LGCYSemanticToken, LgcyTypography, pwFont, pwLayoutToken, pwComponentToken],
};

export function tokenSet(themeId: string, language: 'en' | 'ar'): TokenSet {
  const [semantic, typography, font, layout, component] =
    (Object.hasOwn(table, themeId) && table[themeId]) || table.default;
  return { core, semantic, typography: typography[language], font: font[language], layout, component };
}
