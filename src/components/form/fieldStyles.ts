import type { TextStyle, ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { roomFor } from '../text/textLook';

/** The frame that text fields and dropdowns share. */
const fieldStyles = createStyles(({ colors, form, font }) => {
  const { height, borderWidth, borderRadius, paddingHorizontal, fontSize, color } = form.input;
  const { getIconColor, getBorderVariant, getCoreToken, getFontFamily, getFontSize, getTextColor } =
    designTokenUtils;
  const edge = (shade: string): ViewStyle => ({ borderColor: shade, boxShadow: `0 0 0 1px ${shade}` });

  return {
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: roomFor(height as number),
      borderWidth,
      borderColor: colors.lightgray,
      borderRadius,
      backgroundColor: colors.white,
    } as ViewStyle,
    active: edge(colors.aquaTwo),
    wrong: form.fieldError,
    wrongActive: edge(form.formErrorColor),
    disabled: form.inputDisabled as ViewStyle,
    text: { ...font.fontStyle.regular, fontSize, color, paddingHorizontal } as TextStyle,
    disabledText: { color: form.inputDisabled.color } as TextStyle,

    tokenBox: { borderColor: getIconColor('subtlest'), borderRadius: getCoreToken('radius', '3x') },
    tokenActive: edge(getBorderVariant('brand')),
    tokenWrong: { borderColor: getBorderVariant('error') },
    tokenDisabled: form.inputDisabledRevamp as ViewStyle,
    tokenText: {
      fontFamily: getFontFamily('regular'),
      fontSize: getFontSize('s'),
      color: getTextColor('default'),
    },
    tokenDisabledText: { color: form.inputDisabledRevamp.color } as TextStyle,
  };
});

/** Browsers derive the direction from the typed text. Empty fields follow the layout. */
export const emptyDirection = (text: string): object =>
  text === '' && I18nService.isRTL ? { dir: 'rtl' } : {};

/**
 * Removes the browser's focus ring from elements with their own. Must be an inline style to override the page's rule.
 */
export const noRing = { outlineWidth: 0 };

interface FieldState {
  isTokenLook?: boolean;
  isActive?: boolean;
  isWrong?: boolean;
  isDisabled?: boolean;
}

export const boxLook = ({ isTokenLook, isActive, isWrong, isDisabled }: FieldState) => [
  fieldStyles.box,
  isTokenLook && fieldStyles.tokenBox,
  isDisabled && (isTokenLook ? fieldStyles.tokenDisabled : fieldStyles.disabled),
  isActive && (isTokenLook ? fieldStyles.tokenActive : fieldStyles.active),
  isWrong && (isTokenLook ? fieldStyles.tokenWrong : fieldStyles.wrong),
  isWrong && isActive && fieldStyles.wrongActive,
];

export const inkLook = ({ isTokenLook, isDisabled }: FieldState) => [
  fieldStyles.text,
  isTokenLook && fieldStyles.tokenText,
  isDisabled && (isTokenLook ? fieldStyles.tokenDisabledText : fieldStyles.disabledText),
];
