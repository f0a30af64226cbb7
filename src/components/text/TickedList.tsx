import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { FontIcon } from './FontIcon';
import { Text } from './Text';

/** Advantages, one below the other, each behind a tick. */
export const TickedList = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text) => (
    <View key={text} style={styles.row}>
      <FontIcon name="tick" size={16} color={theme.colors.emerald} />
      <Text style={styles.text}>{text}</Text>
    </View>
  ));

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
}));
