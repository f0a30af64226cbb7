import { Dimensions } from 'react-native';
import { conceptColours } from './conceptColours';
import { buildFont } from './font';
import { buildForm } from './form';
import { buildLayout } from './layout';
import { legible } from './legible';
import { palette } from './palette';
import { perSetting } from './perSetting';

function buildColors() {
  const conceptColors = conceptColours();
  // The concept's own colour, in a shade for texts.
  return {
    ...palette,
    ...conceptColors,
    aquaTwo: legible(conceptColors.primaryColor),
    loaderIndicatorColor: palette.white,
  };
}

const colors = perSetting(buildColors);
const font = perSetting(buildFont);
const form = perSetting(() => buildForm(colors().aquaTwo));
const layout = perSetting(buildLayout);

/**
 * The look of the running concept: colours, fonts and sizes. Read it while drawing or inside `createStyles`,
 * never while a module is being imported.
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
  /**
   * The window's current size. A screen is rendered again when it changes, but components behind `memo` or `useMemo`
   * need `useWindowDimensions`.
   */
  get viewport() {
    return Dimensions.get('window');
  },
  /** White background with round corners, for a part of a page. */
  card: { padding: 16, borderRadius: 12, backgroundColor: palette.white },
  /** The bar below a page, for its main button. */
  get foot() {
    const { white: backgroundColor, veryLightGray: borderColor } = palette;
    return { padding: layout().screenPadding, borderTopWidth: 1, borderColor, backgroundColor };
  },
};

export type Theme = typeof theme;
