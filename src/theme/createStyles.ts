import { Dimensions, type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { perSetting } from './perSetting';
import { type Theme, theme } from './theme';
import { tokenSwitches } from './tokens/designToken';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/** Counts the changes of the window. */
let turns = 0;
Dimensions.addEventListener('change', () => {
  turns += 1;
});

/**
 * A style sheet that reads the theme:
 *
 *     const styles = createStyles(({ colors, font }) => ({ title: { ...font.fontStyle.bold, color: colors.jaguar } }));
 *
 * It is made when the first style is drawn, since concept and direction are not known while modules are
 * being imported, and again after a switch of design tokens or a change of the window.
 */
export function createStyles<const Sheet extends Styles>(build: (theme: Theme) => Sheet & Styles): Sheet {
  const state = perSetting(() => ({ version: -1, sheet: {} as Sheet }));
  return new Proxy({} as Sheet, {
    get(_, name) {
      const kept = state();
      const version = tokenSwitches() + turns;
      if (kept.version !== version) {
        kept.version = version;
        kept.sheet = StyleSheet.create(build(theme) as Sheet & Styles) as Sheet;
      }
      return kept.sheet[name as keyof Sheet];
    },
  });
}
