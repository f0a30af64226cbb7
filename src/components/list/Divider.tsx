/*
 * Draws a line as the top border of an empty view, in one of two looks.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';

/** A line between two parts. */
export function Divider({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) {
  const isTokenDesign = useTokenDesign();
  // The caller's styles come last, so they can change the line itself as well as its margins.
  return <View role="separator" style={[isTokenDesign ? styles.token : styles.line, containerStyles]} />;
}

/**
 * A hairline is the thinnest line that the screen can show.
 */
const styles = createStyles(({ colors }) => ({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lightGray },
  token: {
    borderTopWidth: 1,
    borderColor: designTokenUtils.getBorderColor('default'),
  },
}));
