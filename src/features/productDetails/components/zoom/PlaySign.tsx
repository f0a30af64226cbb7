import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';

/** The sign for playing or pausing a film. */
export const PlaySign = ({ isPaused }: { isPaused: boolean }) =>
  isPaused ? (
    <View style={styles.play} />
  ) : (
    <View style={styles.pause}>
      <View style={styles.bar} />
      <View style={styles.bar} />
    </View>
  );

const styles = createStyles(({ colors }) => ({
  // A triangle that points to the right in every language, as films run.
  play: {
    marginLeft: 3,
    borderLeftWidth: 12,
    borderTopWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: colors.jaguar,
    borderTopColor: colors.transparent,
    borderBottomColor: colors.transparent,
  },
  pause: { flexDirection: 'row', gap: 4 },
  bar: { width: 4, height: 14, borderRadius: 1, backgroundColor: colors.jaguar },
}));
