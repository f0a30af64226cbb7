import { theme } from '../theme';

/**
 * A browser fetches a font when the first text uses it. These are on every first screen, so they are asked
 * for while the app still starts. Phones carry their fonts in the host app.
 */
export function loadFonts(): void {
  const { regular, medium, bold } = theme.font.fontStyle;
  const families = ['varnel', regular.fontFamily, medium.fontFamily, bold.fontFamily];
  for (const family of new Set(families)) document.fonts?.load(`16px "${family}"`);
}
