import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { Divider, type DividerProps } from './Divider';

interface Props extends DividerProps {
  /** Place of the section on its page; there is no line above the first. */
  index?: number;
}

/** The line above a section of a content page. */
export function CMSDivider({ index, isTokenizedRedesignEnabled, containerStyles }: Props) {
  const isTokenLook = useTokenLook(isTokenizedRedesignEnabled);
  if (index === 0) return null;
  return (
    <Divider
      isTokenizedRedesignEnabled={isTokenLook}
      containerStyles={[isTokenLook ? styles.token : styles.section, containerStyles]}
    />
  );
}

const styles = createStyles(({ layout }) => ({
  section: { marginHorizontal: layout.screenPadding, marginTop: layout.homeLayoutVerticalMargin },
  token: {
    marginHorizontal: designTokenUtils.getCoreToken('spacing', '5x'),
    marginTop: designTokenUtils.getCoreToken('spacing', '0x'),
  },
}));
