import type { TextStyle, ViewStyle } from 'react-native';
import { isDovrin } from '@/config/conceptThemes';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { buildFont } from './font';
import { palette } from './palette';
import { designTokenUtils } from './tokens/designTokenUtils';

/** Fields, errors and buttons of forms. */
export function buildForm(brandInk: string) {
  const isRTL = I18nService.isRTL;
  const textAlign: TextStyle['textAlign'] = isRTL ? 'right' : 'left';
  const { fontFamilies } = buildFont();
  const { getBackgroundColor, getBorderVariant, getTextVariant } = designTokenUtils;

  const input: TextStyle = {
    fontSize: 14,
    height: 48,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.lightGray,
    textAlign,
    borderRadius: 2,
    color: palette.black,
  };

  return {
    placeholderColor: palette.coolGray,
    formErrorColor: palette.errorRed,
    formLabel: { marginBottom: 4, ...(!isHybris && { fontSize: 14 }) } as TextStyle,
    input,
    inputDisabled: (isHybris
      ? { color: palette.jaguar, backgroundColor: palette.saltPan }
      : { color: palette.mediumGray, backgroundColor: palette.backgroundGrey }) as TextStyle,
    inputDisabledRevamp: {
      color: getTextVariant('brand', 'subtle'),
      backgroundColor: getBackgroundColor('subtle'),
      borderColor: getBorderVariant('brand', 'subtle'),
    } as TextStyle,
    /** A selectable card, normal and selected. */
    choice: {
      borderWidth: 1,
      borderRadius: 12,
      borderColor: palette.silver,
      backgroundColor: palette.white,
    } as ViewStyle,
    chosen: { borderColor: brandInk, boxShadow: `0 0 0 1px ${brandInk}` } as ViewStyle,
    formError: {
      textAlign: 'center',
      width: '100%',
      color: palette.errorRed,
      marginBottom: 12,
    } as TextStyle,
    fieldError: { borderColor: palette.errorRed } as ViewStyle,
    buttonText: {
      fontSize: 16,
      lineHeight: 24,
      // Inter sits higher in its line than Lato does.
      ...(isHybris && { marginTop: isDovrin() && PlatformUtils.isIOS() ? 4 : 0 }),
    } as TextStyle,
    textInput: (isRTL
      ? { fontSize: 14, textAlign, fontFamily: fontFamilies.arabic.regular }
      : { fontSize: 16, textAlign, fontFamily: fontFamilies.english.regular }) as TextStyle,
  };
}
