import './web/fonts.css';
import { isHybris } from '@/root';
import { theme } from '../theme';
import { designTokenUtils } from '../tokens/designTokenUtils';

/**
 * A browser fetches a font when the first text uses it. These are on every first screen, so they are asked
 * for while the app still starts. Phones carry their fonts in the host app.
 */
export function loadFonts(): void {
  const { regular, medium, bold } = theme.font.fontStyle;
  const { getFontFamily } = designTokenUtils;
  const families = [
    'varnel',
    regular.fontFamily,
    medium.fontFamily,
    bold.fontFamily,
    // The look of design tokens is Broadleaf's.
    ...(isHybris ? [] : [getFontFamily('regular'), getFontFamily('semibold')]),
  ];
  for (const family of new Set(families)) document.fonts?.load(`16px "${family}"`);
}
