import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';

interface Props {
  width: number;
  height: number;
  inset?: number;
}

/** A diagonal line over something unavailable. */
export function CrossedOut({ width, height, inset = 0 }: Props) {
  const length = Math.hypot(width, height);
  const angle = Math.atan2(height, width);
  return (
    <View aria-hidden style={[styles.frame, { top: inset, start: inset, width, height }]}>
      <View style={[styles.line, { width: length, transform: [{ rotate: `${-angle}rad` }] }]} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  frame: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  line: { height: 1, backgroundColor: colors.silverDark },
}));
