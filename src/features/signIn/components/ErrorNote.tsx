import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** An error at the top of the page. */
export const ErrorNote = ({ text }: { text: string }) => (
  <View role="alert" style={styles.note} testID="errorNote">
    <FontIcon name="error-cross" size={24} color={theme.colors.errorRed} />
    <Text textType="bold" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    marginBottom: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.errorRed,
  },
  text: { flex: 1 },
}));
