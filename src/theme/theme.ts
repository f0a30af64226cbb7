import { Dimensions, type ViewStyle } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { conceptColours } from './conceptColours';
import { buildFont } from './font';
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
const form = perSetting(() => {
  const { aquaTwo, silver, white } = colors();
  const choice: ViewStyle = { borderWidth: 1, borderRadius: 12, borderColor: silver, backgroundColor: white };
  const chosen: ViewStyle = { borderColor: aquaTwo, boxShadow: `0 0 0 1px ${aquaTwo}` };
  return { choice, chosen };
});
const layout = perSetting(() => ({ screenPadding: PlatformUtils.isIOS() ? 20 : 16 }));

/**
 * The design of the running concept: colours, fonts and sizes. Read it while drawing or inside `createStyles`,
 * never while a module is being imported.
 */
export const theme = {
  get colors() {
    return colors();
  },
  get font() {
    return font();
  },
  /** A selectable card, normal and selected. */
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
