import type { TextStyle, ViewStyle } from 'react-native';
import { legible } from '../legible';
import { palette } from '../palette';
import type { Character } from './characters';

/** The row of departments under the header of the home and shop screens, and its upright form beside a list. */
export function departmentMenuStyles({ primary, radius }: Character) {
  const item: ViewStyle = {
    height: 44,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  };
  const selected: ViewStyle = { ...item, borderBottomColor: primary };
  const newItem: ViewStyle = { ...item, height: 48, paddingHorizontal: 12, borderBottomWidth: 3 };
  const upright: ViewStyle = {
    minHeight: 64,
    paddingHorizontal: 8,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderStartWidth: 3,
    borderStartColor: 'transparent',
    backgroundColor: palette.whiteSmoke,
  };
  const uprightSelected: ViewStyle = {
    ...upright,
    borderStartColor: primary,
    backgroundColor: palette.white,
  };
  const list: ViewStyle = { flexGrow: 1, backgroundColor: palette.white };
  const divider: ViewStyle = { height: 1, backgroundColor: palette.lightGray };

  const title: TextStyle = { color: palette.jaguar, fontSize: 13, lineHeight: 18, textAlign: 'center' };
  // Arabic letters need more height than Latin ones of the same size.
  const arabicTitle: TextStyle = { ...title, lineHeight: 22 };
  const quiet: TextStyle = { color: palette.gray };
  const newTitle: TextStyle = { ...title, color: primary, fontSize: 14, lineHeight: 20 };
  const newArabicTitle: TextStyle = { ...newTitle, lineHeight: 24 };

  return {
    hasDynamicDeptWidth: true,
    boxedStyle: false,
    headerEnhancement: true,
    renderDeptSeparator: false,

    deptCarouselContaineriOS: list,
    deptCarouselContainerAndroid: list,
    categoryRevampDeptCarouselContainer: { backgroundColor: palette.whiteSmoke } as ViewStyle,
    categoryRevampDeptCarouselContainerRevamp: { backgroundColor: palette.white } as ViewStyle,
    deptDivideriOS: divider,
    deptDividerAndroid: divider,

    deptMenuItemSelectediOS: selected,
    deptMenuItemSelectedAndroid: selected,
    deptMenuItemUnSelectediOS: item,
    deptMenuItemUnSelectedAndroid: item,
    newDeptMenuItemSelectedIos: { ...newItem, borderBottomColor: primary } as ViewStyle,
    newDeptMenuItemSelectedAndroid: { ...newItem, borderBottomColor: primary } as ViewStyle,
    newDeptMenuItemUnSelectedIos: newItem,
    newDeptMenuItemUnSelectedAndroid: newItem,
    newDeptMenuItemUnSelectedIosDynamicWidget: { ...newItem, borderBottomWidth: 0 } as ViewStyle,
    categoryRevampDeptMenuItemSelectediOS: uprightSelected,
    categoryRevampDeptMenuItemSelectedAndroid: uprightSelected,
    categoryRevampDeptMenuItemUnSelectediOS: upright,
    categoryRevampDeptMenuItemUnSelectedAndroid: upright,
    newDeptMenuItemSelectedRevamp: {
      height: 48,
      justifyContent: 'center',
      backgroundColor: legible(primary),
    } as ViewStyle,
    newDeptMenuItemUnSelectedRevamp: {
      height: 48,
      justifyContent: 'center',
      backgroundColor: palette.whiteSmoke,
      borderRadius: radius,
    } as ViewStyle,

    titleEnSelected: title,
    titleArSelected: arabicTitle,
    titleEnUnSelected: quiet,
    titleArUnSelected: quiet,
    newTitleEnSelected: newTitle,
    newTitleArSelected: newArabicTitle,
    newTitleEnUnSelected: quiet,
    newTitleArUnSelected: quiet,
    newTitleSelectedRevamp: { ...title, color: palette.white, fontSize: 14, lineHeight: 20 } as TextStyle,
    newTitleUnSelectedRevamp: { ...title, fontSize: 14, lineHeight: 20 } as TextStyle,
    shopTitleEnSelected: { ...title, fontSize: 12, lineHeight: 16 } as TextStyle,
    shopTitleArSelected: { ...title, fontSize: 12, lineHeight: 20 } as TextStyle,
    shopTitleEnUnSelected: quiet,
    shopTitleArUnSelected: quiet,
  };
}
