import type { TextStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import type { SizeStep } from '@/theme/tokens/typography';

/** Font of buttons and headings. Arabic uses bold, because its semibold looks nearly regular. */
export function tokenTitle(step: SizeStep): TextStyle {
  const { getFontFamily, getFontSize, getLineHeight } = designTokenUtils;
  return {
    fontFamily: getFontFamily(I18nService.isRTL ? 'bold' : 'semibold'),
    fontSize: getFontSize(step),
    lineHeight: getLineHeight(step, 'semibold'),
  };
}
