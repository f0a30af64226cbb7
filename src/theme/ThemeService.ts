import { currentThemeId } from '@/config/conceptThemes';
import type { ColourEntry, ColourSet, ColourStyle } from './fallbacks/ColourSet';
import {
  type ComponentStyles,
  getFallBackColor,
  getFallBackImage,
  getFallBackStyle,
  getFallBackTheme,
} from './fallbacks/fallbacks';
import type { ImageNames } from './fallbacks/images';
import type { ThemeSet } from './fallbacks/themeSets';
import { defaultFontFamily, type FontSet, getFont } from './font';
import { perSetting } from './perSetting';

type Layouts = ThemeSet['component'];

/** Names of entries with several colours. All others have one. */
type StyleEntry =
  | `cta${string}`
  | `radioButton${string}`
  | 'CTAOutline'
  | 'commonPrimaryColor'
  | 'offerClaimedTextColor'
  | 'areaSelection'
  | 'filterRevamp'
  | 'selfAssembly';

type ColourOf<Key extends string> = string extends Key
  ? ColourEntry | undefined
  : Key extends 'common:ctcTintColor'
    ? string | undefined
    : Key extends `${string}:${StyleEntry}`
      ? ColourStyle | undefined
      : string | undefined;

interface LayoutRequest<Name extends string = string> {
  name: Name;
  /** Id of a theme; the current one when missing. */
  themeName?: string;
}

const styles = perSetting(() => getFallBackStyle(currentThemeId()));
const colours = perSetting(() => getFallBackColor(currentThemeId()));
const images = perSetting(() => getFallBackImage(currentThemeId()));

const themes = new Map<string, ThemeSet>();

function themeSet(themeId: string): ThemeSet {
  const set = themes.get(themeId) ?? getFallBackTheme(themeId);
  themes.set(themeId, set);
  return set;
}

/** "section:entry"; a name that does not exist has no value. */
function entryOf(sections: object, key: string): unknown {
  const [section, entry] = key.split(':');
  return (sections as Record<string, Record<string, unknown> | undefined>)[section]?.[entry];
}

const componentColor = <const Key extends string>(key: Key): ColourOf<Key> =>
  entryOf(colours().components, key) as ColourOf<Key>;

function componentStyle<Key extends keyof ComponentStyles>(key: Key): ComponentStyles[Key];
function componentStyle(key: string): unknown;
function componentStyle(key: string): unknown {
  return (styles() as Record<string, unknown>)[key];
}

/** The current concept's colours, styles, picture names and layouts. An unknown name has no value. */
export const ThemeService = {
  get DEFAULT_THEME(): string {
    return currentThemeId();
  },
  getThemeId: (): string => currentThemeId(),
  get styles(): ComponentStyles {
    return styles();
  },

  getTheme: (): ThemeSet => themeSet(currentThemeId()),
  getStyles: (): ComponentStyles => styles(),
  getColors: (): ColourSet => colours(),
  getImages: (): ImageNames => images(),

  getComponentLayout: <const Name extends string>({
    name,
    themeName,
  }: LayoutRequest<Name>): Name extends keyof Layouts ? Layouts[Name] : LayoutEntry | undefined =>
    (themeSet(themeName || currentThemeId()).component as Record<string, unknown>)[name] as never,
  getThemeValueForKey: (key: string): unknown => entryOf(themeSet(currentThemeId()), key),

  componentColor,
  getAllColor: { componentColor },
  getAllStyle: { componentStyle },

  /** The theme's own font for a weight, else the shared one. */
  getFontFamily: (weight: string, language: string): string => {
    const shared: FontSet = defaultFontFamily();
    const families = getFont(currentThemeId())?.[language]?.[weight] ?? shared[language]?.[weight];
    return families ?? shared[language === 'ar' ? 'ar' : 'en'].normal;
  },
};

/** An entry by a name that is only known at run time, as content pages name them. */
interface LayoutEntry {
  bannerTemplate?: string;
  isEnabled?: boolean | string;
  aspectRatio?: string;
  colWidth?: number;
  responsiveColumn?: string;
  responsiveRow?: string;
}
