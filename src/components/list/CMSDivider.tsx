/*
 * Draws a divider with the margins of a content page, and nothing at index 0.
 */
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Divider } from './Divider';

/** The line above a section of a content page; there is none above the first. */
export function CMSDivider({ index }: { index: number }) {
  // Called before the index is checked, because hooks must run in the same order at each render.
  const isTokenDesign = useTokenDesign();
  return index === 0 ? null : <Divider containerStyles={isTokenDesign ? styles.token : styles.section} />;
}

/**
 * Only margins are set here, as Divider picks its own colour and thickness.
 */
const styles = createStyles(({ layout }) => ({
  section: { marginHorizontal: layout.screenPadding, marginTop: PlatformUtils.isIOS() ? 8 : 4 },
  token: {
    marginHorizontal: designTokenUtils.getCoreToken('spacing', '5x'),
    marginTop: designTokenUtils.getCoreToken('spacing', '0x'),
  },
}));
