import { brandColour, softColour } from './fallbacks/characters';
import { buildFont } from './font';
import { buildForm } from './form';
import { buildLayout } from './layout';
import { legible } from './legible';
import { palette } from './palette';
import { perSetting } from './perSetting';
import { ThemeService } from './ThemeService';
import { buildViewport } from './viewport';

function buildColors() {
  const { common = {}, checkout = {} } = ThemeService.getColors().components;
  const primaryColor = (common.primaryColor ?? '#1FB9E3') as string;
  return {
    ...palette,
    primaryColor,
    /** The shop's main colour, for choices and progress. */
    brandColor: brandColour(),
    brandTint: softColour(),
    // The concept's own colour where letters are written in it.
    aquaTwo: legible(primaryColor),
    primaryLightColor: (common.lighterPrimaryColor ??
      checkout.freeShippingProgressColor ??
      softColour()) as string,
    splashScreenBackgroundColor: (common.splashScreenBackground ?? palette.white) as string,
    splashScreenIndicatorColor: (common.splashScreenIndicator ?? primaryColor) as string,
    loaderIndicatorColor: palette.white as string,
  };
}

const colors = perSetting(buildColors);
const font = perSetting(buildFont);
const form = perSetting(() => buildForm(colors().primaryColor));
const viewport = perSetting(buildViewport);
const { getComponentLayout } = ThemeService;
const layout = perSetting(() => ({ ...buildLayout(), getComponentLayout }));

/**
 * The look of the running concept: colours, fonts, sizes, and lookups by name. Read it while drawing or
 * inside `createStyles`, never while a module is being imported.
 */
export const theme = {
  get colors() {
    return colors();
  },
  get font() {
    return font();
  },
  get form() {
    return form();
  },
  get layout() {
    return layout();
  },
  get viewport() {
    return viewport();
  },
  /** White ground with round corners, for a part of a page. */
  card: { padding: 16, borderRadius: 12, backgroundColor: palette.white },

  get theme() {
    return ThemeService.getTheme();
  },
  style: {
    getAllStyle: ThemeService.getAllStyle,
    style: ThemeService.getStyles,
    get styles() {
      return ThemeService.styles;
    },
  },
  color: { getAllColor: ThemeService.getAllColor, color: ThemeService.getColors },
};

export type Theme = typeof theme;
