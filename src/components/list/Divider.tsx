import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';

/** A line between two parts. */
export function Divider({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) {
  const isTokenLook = useTokenLook();
  return <View role="separator" style={[isTokenLook ? styles.token : styles.line, containerStyles]} />;
}

const styles = createStyles(({ colors }) => ({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lightGray },
  token: {
    borderTopWidth: 1,
    borderColor: designTokenUtils.getBorderColor('default'),
  },
}));
