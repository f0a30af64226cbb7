import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';

export interface DividerProps {
  isTokenizedRedesignEnabled?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A line between two parts. */
export function Divider({ isTokenizedRedesignEnabled, containerStyles }: DividerProps) {
  const isTokenLook = useTokenLook(isTokenizedRedesignEnabled);
  return <View role="separator" style={[isTokenLook ? styles.token : styles.line, containerStyles]} />;
}

/** Never drawn again, whatever its props become. Meant for long screens. */

const styles = createStyles(({ colors }) => ({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lightGray },
  token: {
    borderTopWidth: designTokenUtils.getCoreToken('border', 100),
    borderColor: designTokenUtils.getBorderColor('default'),
  },
}));
