import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { Divider } from './Divider';

/** The line above a section of a content page; there is none above the first. */
export function CMSDivider({ index }: { index: number }) {
  const isTokenLook = useTokenLook();
  return index === 0 ? null : <Divider containerStyles={isTokenLook ? styles.token : styles.section} />;
}

const styles = createStyles(({ layout }) => ({
  section: { marginHorizontal: layout.screenPadding, marginTop: PlatformUtils.isIOS() ? 8 : 4 },
  token: {
    marginHorizontal: designTokenUtils.getCoreToken('spacing', '5x'),
    marginTop: designTokenUtils.getCoreToken('spacing', '0x'),
  },
}));
