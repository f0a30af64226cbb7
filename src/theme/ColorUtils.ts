import type { ColourSection, ColourStyle } from './fallbacks/ColourSet';
import { legible } from './legible';
import { perSetting } from './perSetting';
import { ThemeService } from './ThemeService';
import { theme } from './theme';

const entry = (section: ColourSection, name: string) => ThemeService.getColors().components[section]?.[name];

const colour = (section: ColourSection, name: string, otherwise: string): string =>
  (entry(section, name) as string | undefined) || otherwise;

const named = perSetting(() => new Set(JSON.stringify(ThemeService.getColors()).match(/#[\da-f]{6}/gi)));

/** The concept's own colours, with one to fall back on where it names none. */
export const ColorUtils = {
  getPrimaryColor: (): string => colour('common', 'primaryColor', theme.colors.primaryColor),
  /** A text in one of the concept's colours is written in a shade that can be read; all others stay. */
  getTextColor: (ink: string): string => (named().has(ink) ? legible(ink) : ink),
  getPrimaryThemeLightColor: (): string =>
    (entry('common', 'filterRevamp') as ColourStyle | undefined)?.lightPrimaryColor ||
    theme.colors.primaryLightColor,
  getBasketFreeShippingCartValueColor: (): string =>
    colour('checkout', 'freeShippingCartValueColor', theme.colors.primaryColor),
};
