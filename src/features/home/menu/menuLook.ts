import type { TextStyle, ViewStyle } from 'react-native';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import type { DynamicWidget, TabColours } from '../models/DynamicWidget';
import { pictureOf } from '../widgets/film';

interface EntryLook {
  item: ViewStyle;
  title: TextStyle;
}

/** A design of the department menu. */
export interface MenuLook {
  ground?: string;
  /** Background of the entries. It fades when the page scrolls. */
  picture?: string;
  selected: EntryLook;
  other: EntryLook;
  /** Colour of a short line below the chosen name, in place of one as wide as its entry. */
  line?: string;
  /** Entries share the width between them, two at a time. */
  isWide?: boolean;
  /** The design once the page has scrolled. */
  scrolled?: MenuLook;
}

// The theme names its styles by phone and language too, and they are the same.

export function usualLook(): MenuLook {
  const styles = ThemeService.getStyles();
  return {
    selected: { item: styles.deptMenuItemSelectedAndroid, title: styles.titleEnSelected },
    other: { item: styles.deptMenuItemUnSelectedAndroid, title: styles.titleEnUnSelected },
  };
}

/** The design beside a list of categories. */
export function uprightLook(): MenuLook {
  const styles = ThemeService.getStyles();
  return {
    selected: { item: styles.categoryRevampDeptMenuItemSelectedAndroid, title: styles.shopTitleEnSelected },
    other: { item: styles.categoryRevampDeptMenuItemUnSelectedAndroid, title: styles.shopTitleEnUnSelected },
  };
}

/** Light on dark, as the whole head of that page. */
export function darkLook(): MenuLook {
  const styles = ThemeService.getStyles();
  return {
    ground: theme.colors.jaguar,
    selected: { item: styles.newDeptMenuItemSelectedRevamp, title: styles.newTitleSelectedRevamp },
    other: { item: styles.newDeptMenuItemUnSelectedRevamp, title: styles.newTitleUnSelectedRevamp },
    isWide: true,
  };
}

/** The look made of design tokens. */
export function tokenLook(): MenuLook {
  const item = { height: 46, paddingHorizontal: designTokenUtils.getCoreToken('spacing', '3x') };
  return {
    ground: designTokenUtils.getBackgroundColor('default'),
    selected: { item, title: { color: designTokenUtils.getTextColor('default') } },
    other: { item, title: { color: designTokenUtils.getTextColor('subtler') } },
    line: designTokenUtils.getBackgroundColor('selected'),
  };
}

const pill = (color: string | undefined, backgroundColor = 'transparent'): EntryLook => ({
  item: { height: 34, marginVertical: 6, paddingHorizontal: 16, borderRadius: 20, backgroundColor },
  title: { color: color ?? theme.colors.jaguar },
});

const atTop = ({ textColor, backgroundColor }: TabColours = {}) => pill(textColor, backgroundColor);
const scrolled = ({
  textColor,
  backgroundColor,
  textScrollColor = textColor,
  backgroundScrollColor = backgroundColor,
}: TabColours = {}) => pill(textScrollColor, backgroundScrollColor);

/** Picture and colours of the department whose banners open the page. */
export function widgetLook({ headerSectionBanner }: DynamicWidget): MenuLook | undefined {
  const { 0: banner, selected, default: other } = headerSectionBanner ?? {};
  if (!selected && !other) return undefined;
  const picture = banner && pictureOf(banner);
  return {
    picture,
    selected: atTop(selected),
    other: atTop(other),
    scrolled: { picture, selected: scrolled(selected), other: scrolled(other) },
  };
}
