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
  PWSemanticToken,
  RZSemanticToken,
  type SemanticToken,
  TLNEWSemanticToken,
  ZQSemanticToken,
} from './semantic';

function componentToken({ colors }: SemanticToken, { spacing, radius, stroke }: LayoutToken) {
  const shape = { 'padding-x': spacing.lg, 'padding-y': spacing.md, radius: radius.container };
  const strong = {
    background: colors.background.brand.default ?? null,
    text: colors.text.inverse ?? null,
    'border-color': colors.background.brand.default ?? null,
    ...shape,
    'border-width': stroke.none as number,
  };
  const quiet: typeof strong = {
    background: colors.background.default ?? null,
    text: colors.text.default ?? null,
    'border-color': colors.border.default ?? null,
    ...shape,
    'border-width': stroke.default,
  };
  return { button: { primary: strong, secondary: quiet }, tabs: { selected: strong, unselected: quiet } };
}

export type ComponentToken = ReturnType<typeof componentToken>;

export const zqComponentToken = componentToken(ZQSemanticToken, zqLayoutToken);
export const pwComponentToken = componentToken(PWSemanticToken, pwLayoutToken);
export const dvComponentToken = componentToken(DVSemanticToken, dvLayoutToken);
export const kvComponentToken = componentToken(KVSemanticToken, kvLayoutToken);
export const rzComponentToken = componentToken(RZSemanticToken, rzLayoutToken);
export const tlnewComponentToken = componentToken(TLNEWSemanticToken, tlnewLayoutToken);
