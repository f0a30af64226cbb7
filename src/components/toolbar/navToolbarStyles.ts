/*
 * Builds the toolbar's style sheet from layout switches, the platform and the theme, and keeps
 * finished sheets for reuse. The switches add or leave out single properties, so that the names of
 * the styles stay the same for each layout. keptNavToolbarStyles turns its arguments into a key
 * and calls navToolbarStyles only when no sheet is held under it.
 */
import { StyleSheet } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { perSetting } from '@/theme/perSetting';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

/** The toolbar's styles; every argument is a switch of its layout but the title's colour. */
export function navToolbarStyles(
  isCentred = PlatformUtils.isIOS(),
  titleColor: string = theme.colors.white,
  isStartAligned = false,
  isRightNarrow = false,
  isTitleShifted = false,
  hasNoStartInset = false,
  hasTokenColours = false,
) {
  const isIOS = PlatformUtils.isIOS();
  const { colors, layout, viewport } = theme;
  const { getBorderColor, getCoreToken } = designTokenUtils;
  const side = viewport.width * 0.02;
  // Separate from isCentred, which shapes the containers: on iOS, passing isCentred as false still
  // centres alignCenter and indents titleMarginLeft, until isStartAligned is set.
  const isCentredOnIOS = isIOS && !isStartAligned;
  // Takes effect only when isCentred is set. The shares are then 0.2 for the left, 1 for the title
  // and 0.3 for the right: 300 points of free width split into 40, 200 and 60.
  const rightFlex = isRightNarrow ? 0.1 : 0.3;

  // Spreading false adds no property, so a switch that is off leaves the key out altogether.
  return StyleSheet.create({
    navigationHeaderStyle: { flexDirection: 'column' },
    dividerStyle: {
      width: '100%',
      height: 1,
      backgroundColor: hasTokenColours ? getBorderColor('default') : colors.lightGray,
    },
    revampDividerStyle: {
      borderBottomWidth: getCoreToken('border', 100),
      borderColor: getBorderColor('default'),
    },
    leftButtonStyle: { fontWeight: '600' },
    container: {
      width: viewport.width,
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: layout.navToolbarHeight,
      paddingVertical: getCoreToken('spacing', '1_5x'),
      paddingHorizontal: getCoreToken('spacing', '5x'),
      ...(isCentred && { justifyContent: 'space-between' }),
    },
    titleContainer: {
      flex: 1,
      ...(isCentred && { alignItems: 'center' }),
      ...(isTitleShifted && isIOS && { marginLeft: 25 }),
    },
    leftContainer: isCentred ? { flex: 0.2 } : {},
    rightContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      ...(isCentred && { flex: rightFlex }),
    },
    titleStyle: { marginHorizontal: side, color: titleColor, textAlign: isIOS ? 'center' : 'left' },
    image: isIOS ? { marginHorizontal: side, alignSelf: 'center' } : { margin: 0, alignSelf: 'auto' },
    imageRestriction: { marginHorizontal: isIOS ? side : 0, alignSelf: 'center' },
    imagePwBrand: { marginHorizontal: isIOS ? side : viewport.width * 0.248, alignSelf: 'center' },
    productCountStyle: { color: colors.gray, fontSize: 14, fontFamily: 'Lato-Medium', marginBottom: 4 },
    alignCenter: isCentredOnIOS
      ? { alignItems: 'center', paddingStart: hasNoStartInset ? 0 : 24 }
      : { alignItems: 'flex-start' },
    titleMarginLeft: { marginLeft: isCentredOnIOS ? 20 : 0 },
    rightIconsContainer: { flexDirection: 'row', alignItems: 'center' },
    rightIconButton: { marginStart: 12 },
    rightIcon: { width: 20, height: 20, resizeMode: 'contain' },
  });
}

const kept = perSetting(() => new Map<string, ReturnType<typeof navToolbarStyles>>());

/** The same, made once for each layout that screens ask for. */
export function keptNavToolbarStyles(...switches: Parameters<typeof navToolbarStyles>) {
  // The key holds the arguments as passed, before defaults apply. No arguments give "[]" and a
  // single undefined gives "[null]", so equal layouts can be kept twice.
  const key = JSON.stringify(switches);
  const styles = kept().get(key) ?? navToolbarStyles(...switches);
  kept().set(key, styles);
  return styles;
}
