/*
 * Turns a stock status code into a text colour. The token design takes precedence; without it, the
 * configured concept decides between two palettes. A status other than the three listed ones gets
 * black, whatever the design or concept.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

/** The colour that says how much a store has. */
export function stockColor(statusCode: string, isTokenDesign: boolean): string {
  const { colors } = theme;
  const isDovrin = ConfigHelper.isConceptDovrin();
  const variant = designTokenUtils.getTextVariant;
  switch (statusCode) {
    case 'in_stock':
      return isTokenDesign ? variant('success') : isDovrin ? colors.java : colors.jade;
    case 'limited_stock':
      return isTokenDesign ? variant('highlight') : isDovrin ? colors.orangeColor : colors.orange;
    case 'not_in_stock':
      return isTokenDesign ? variant('error') : isDovrin ? colors.saleRed : colors.tomato;
    default:
      return colors.black;
  }
}
