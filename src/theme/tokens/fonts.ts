/**
 * Builds the font names of the concepts by language and weight. A family is joined with four
 * suffixes in the order regular, semibold, bold, black, so the position in the list decides which
 * weight a suffix serves, not its wording. Several concepts share the same Arabic or Latin record.
 */
export type TokenWeight = 'regular' | 'semibold' | 'bold' | 'black';
export type TokenFont = Record<'en' | 'ar', Record<TokenWeight, string>>;

const faces = (
  family: string,
  [regular, semibold, bold, black] = ['Regular', 'SemiBold', 'Bold', 'Black'],
): Record<TokenWeight, string> => ({
  regular: `${family}-${regular}`,
  semibold: `${family}-${semibold}`,
  bold: `${family}-${bold}`,
  black: `${family}-${black}`,
});

const cairo = faces('Cairo');
const inter = faces('Inter18pt');

export const zqFont: TokenFont = { en: faces('Figtree'), ar: cairo };
export const pwFont: TokenFont = { en: faces('NunitoSans10pt'), ar: cairo };
export const tlFont = pwFont;
export const rzFont: TokenFont = { en: inter, ar: cairo };
export const tlnewFont: TokenFont = {
  en: faces('PlusJakartaSans', ['Regular', 'SemiBold', 'Bold', 'ExtraBold']),
  ar: cairo,
};
/** Readex looks heavier than Inter, so each weight takes the next lighter font. */
export const dvFont: TokenFont = {
  en: inter,
  ar: faces('ReadexPro', ['Light', 'Regular', 'Medium', 'Bold']),
};
/**
 * Both families spell "Semibold" with a small b, so the default suffixes would produce a different
 * name, Lato-SemiBold.
 */
export const kvFont: TokenFont = {
  en: faces('Lato', ['Regular', 'Semibold', 'Bold', 'Black']),
  ar: faces('Dubai', ['Regular', 'Semibold', 'Bold', 'Black']),
};
