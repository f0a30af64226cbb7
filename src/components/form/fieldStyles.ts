/*
 * Styles the outer box and the text of a form field in two designs, a plain one and one built from
 * design tokens. Callers describe a field's state with booleans, and boxDesign and inkDesign turn
 * them into a list of styles in which later entries override earlier ones. Right-to-left layouts
 * are handled separately by typedText and emptyDirection, which ask I18nService on each call.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { roomFor, scaleText } from '../text/textDesign';

/** Distance of a field's text from its edges. */
export const FIELD_PADDING = 16;

/** Size and side of typed text, which fields don't adapt by themselves. */
export const typedText = (): TextStyle => ({
  fontSize: scaleText(14),
  textAlign: I18nService.isRTL ? 'right' : 'left',
});

/** The frame that text fields and dropdowns share. */
const fieldStyles = createStyles(({ colors, font }) => {
  // These functions are called without their object, so they must not depend on `this`.
  const { getBackgroundColor, getBorderVariant, getCoreToken, getIconColor } = designTokenUtils;
  const { getFontFamily, getFontSize, getTextColor, getTextVariant } = designTokenUtils;
  // The shadow has no blur and spreads by 1px, so together with the 1px border the edge looks 2px
  // thick while the box keeps its size and its content doesn't shift.
  const edge = (shade: string): ViewStyle => ({ borderColor: shade, boxShadow: `0 0 0 1px ${shade}` });

  return {
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: roomFor(48),
      borderWidth: 1,
      borderColor: colors.lightgray,
      borderRadius: 2,
      backgroundColor: colors.white,
    } as ViewStyle,
    active: edge(colors.aquaTwo),
    wrong: { borderColor: colors.errorRed },
    wrongActive: edge(colors.errorRed),
    disabled: { backgroundColor: isHybris ? colors.saltPan : colors.backgroundGrey },
    text: { ...font.fontStyle.regular, fontSize: 14, color: colors.black, paddingHorizontal: FIELD_PADDING },
    disabledText: { color: isHybris ? colors.jaguar : colors.mediumGray },

    tokenBox: { borderColor: getIconColor('subtlest'), borderRadius: getCoreToken('radius', '3x') },
    tokenActive: edge(getBorderVariant('brand')),
    tokenWrong: { borderColor: getBorderVariant('error') },
    tokenDisabled: {
      backgroundColor: getBackgroundColor('subtle'),
      borderColor: getBorderVariant('brand', 'subtle'),
    },
    tokenText: {
      fontFamily: getFontFamily('regular'),
      fontSize: getFontSize('s'),
      color: getTextColor('default'),
    },
    tokenDisabledText: { color: getTextVariant('brand', 'subtle') },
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
  isTokenDesign?: boolean;
  isActive?: boolean;
  isWrong?: boolean;
  isDisabled?: boolean;
}

/**
 * The order decides which colour wins: an error overrides the border of a disabled or active
 * field. The wrong styles change only the border, so a field that is also active would keep the
 * shadow of the active colour. The last entry therefore recolours both, in either design.
 */
export const boxDesign = ({ isTokenDesign, isActive, isWrong, isDisabled }: FieldState) => [
  fieldStyles.box,
  isTokenDesign && fieldStyles.tokenBox,
  isDisabled && (isTokenDesign ? fieldStyles.tokenDisabled : fieldStyles.disabled),
  isActive && (isTokenDesign ? fieldStyles.tokenActive : fieldStyles.active),
  isWrong && (isTokenDesign ? fieldStyles.tokenWrong : fieldStyles.wrong),
  isWrong && isActive && fieldStyles.wrongActive,
];

/**
 * The token text replaces font, size and colour but keeps the horizontal padding of the plain
 * text. The disabled colour has to come last, or the normal one would hide it.
 */
export const inkDesign = ({ isTokenDesign, isDisabled }: FieldState) => [
  fieldStyles.text,
  isTokenDesign && fieldStyles.tokenText,
  isDisabled && (isTokenDesign ? fieldStyles.tokenDisabledText : fieldStyles.disabledText),
];
