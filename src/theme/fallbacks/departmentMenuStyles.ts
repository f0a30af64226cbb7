/*
 * Derives the styles of the department menu from a concept's primary colour. A few base styles are
 * made first and then handed out under many keys, one for each platform, language and variant of
 * the menu. Since the keys share these objects, a change to one base style shows in every variant
 * that uses it or spreads it.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { legible } from '../legible';
import { palette } from '../palette';
import type { Character } from './characters';

/** The row of departments under the header of the home and shop screens, and its upright form beside a list. */
export function departmentMenuStyles({ primary }: Character) {
  // The transparent border takes up the same 3 points as the coloured one, so a title doesn't move
  // when its department is selected.
  const item: ViewStyle = {
    height: 46,
    paddingHorizontal: 10,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  };
  const selected: ViewStyle = { ...item, borderBottomColor: primary };
  // The marker is on the start side, which is the right in a right-to-left layout. The minimum
  // height lets an item grow with a long name.
  const upright: ViewStyle = {
    minHeight: 64,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderStartWidth: 3,
    borderStartColor: 'transparent',
  };
  // Also turns white, to stand out from the whiteSmoke container of the upright menu.
  const uprightSelected: ViewStyle = {
    ...upright,
    borderStartColor: primary,
    backgroundColor: palette.white,
  };
  const list: ViewStyle = { backgroundColor: palette.white };
  const divider: ViewStyle = { height: 1, backgroundColor: palette.lightGray };

  // Only the title goes through legible; the borders take the primary colour as it is.
  const title: TextStyle = { color: legible(primary) };
  const quiet: TextStyle = { color: palette.gray };
  // For the variant on the jaguar background. Its titles are white whether selected or not, so the
  // white border alone marks the selection.
  const light: TextStyle = { color: palette.white };

  // The four switches are the same for every concept. The styles ending in Revamp belong to the
  // dark row, except those starting with categoryRevamp, which are for the upright menu or the
  // containers.
  return {
    hasDynamicDeptWidth: true,
    boxedStyle: false,
    headerEnhancement: true,
    renderDeptSeparator: false,

    deptCarouselContaineriOS: list,
    deptCarouselContainerAndroid: list,
    categoryRevampDeptCarouselContainer: { backgroundColor: palette.whiteSmoke } as ViewStyle,
    categoryRevampDeptCarouselContainerRevamp: { backgroundColor: palette.jaguar } as ViewStyle,
    deptDivideriOS: divider,
    deptDividerAndroid: divider,

    deptMenuItemSelectediOS: selected,
    deptMenuItemSelectedAndroid: selected,
    deptMenuItemUnSelectediOS: item,
    deptMenuItemUnSelectedAndroid: item,
    newDeptMenuItemSelectedIos: selected,
    newDeptMenuItemSelectedAndroid: selected,
    newDeptMenuItemUnSelectedIos: item,
    newDeptMenuItemUnSelectedAndroid: item,
    newDeptMenuItemUnSelectedIosDynamicWidget: { ...item, borderBottomWidth: 0 } as ViewStyle,
    categoryRevampDeptMenuItemSelectediOS: uprightSelected,
    categoryRevampDeptMenuItemSelectedAndroid: uprightSelected,
    categoryRevampDeptMenuItemUnSelectediOS: upright,
    categoryRevampDeptMenuItemUnSelectedAndroid: upright,
    newDeptMenuItemSelectedRevamp: { ...item, borderBottomColor: palette.white } as ViewStyle,
    newDeptMenuItemUnSelectedRevamp: item,

    titleEnSelected: title,
    titleArSelected: title,
    titleEnUnSelected: quiet,
    titleArUnSelected: quiet,
    newTitleEnSelected: title,
    newTitleArSelected: title,
    newTitleEnUnSelected: quiet,
    newTitleArUnSelected: quiet,
    newTitleSelectedRevamp: light,
    newTitleUnSelectedRevamp: light,
    shopTitleEnSelected: title,
    shopTitleArSelected: title,
    shopTitleEnUnSelected: quiet,
    shopTitleArUnSelected: quiet,
  };
}
