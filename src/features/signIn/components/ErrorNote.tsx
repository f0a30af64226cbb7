import { View } from 'react-native';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** An error at the top of the page. */
export const ErrorNote = ({ text }: { text: string }) => (
  <View style={styles.note} testID="errorNote">
    <FontIcon name="error-cross" size={24} color={theme.colors.errorRed} />
    <ErrorText textType="bold" style={styles.text}>
      {text}
    </ErrorText>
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
