import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

/** A word between two choices. */
export const Separator = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text type="small" isQuiet>
      {text}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 20 },
  line: { flex: 1, height: 1, backgroundColor: colors.lightGray },
}));
