import type { TextStyle, ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { typedText } from '../fieldStyles';

/** Zento and Razzel draw the bar lower. */
export const isCompactConcept = (): boolean =>
  isHybris && (ConfigHelper.isConceptZento() || ConfigHelper.isConceptRazzel());

export const searchBarStyles = createStyles(({ colors, font, layout }) => {
  const { getBackgroundColor, getBorderColor, getCoreToken, getFontFamily, getTextColor } = designTokenUtils;
  const input: TextStyle = {
    ...font.fontStyle.regular,
    ...typedText(),
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: colors.jaguar,
    // Long placeholders end with dots in a browser too.
    ...({ textOverflow: 'ellipsis' } as TextStyle),
  };
  return {
    whole: {
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: 1,
      borderColor: colors.lightGray,
      backgroundColor: colors.white,
    } as ViewStyle,
    header: { paddingBottom: 8 },
    back: { marginStart: 16 },

    bar: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      borderWidth: 1,
      borderRadius: isHybris ? 8 : 4,
      borderColor: isHybris ? colors.lightGrayTwo : `${colors.darkGray}66`,
      marginHorizontal: isHybris ? layout.screenPadding : 12,
      backgroundColor: colors.whiteSmoke,
    } as ViewStyle,
    low: { minHeight: 36 },
    white: { backgroundColor: colors.white },
    raised: { boxShadow: '0 2px 2.62px rgba(0,0,0,0.08)' },
    beforeCancel: { marginHorizontal: 0, marginStart: 16 },
    tokenBar: {
      borderColor: getBorderColor('default'),
      borderRadius: getCoreToken('radius', '2x'),
      backgroundColor: getBackgroundColor('default'),
    },

    input,
    lastInput: { marginEnd: 12 },
    tokenInput: { color: getTextColor('default'), fontFamily: getFontFamily('regular') },
    cancel: { paddingHorizontal: 12 },
    cancelTitle: { color: colors.primaryColor },
  };
});

/** `isHead` is true for a bar that is the head of its screen. */
export function searchBarDesign(isTokenDesign: boolean, isHead: boolean) {
  const isIOS = PlatformUtils.isIOS();
  const isLow = isHead || (isHybris && isIOS) || isCompactConcept();
  const isWhite = isHead || (!isHybris && isIOS);
  return [
    searchBarStyles.bar,
    isLow && searchBarStyles.low,
    isWhite && searchBarStyles.white,
    isIOS && searchBarStyles.raised,
    isTokenDesign && searchBarStyles.tokenBar,
  ];
}
