import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';

/** A word to the shopper across the foot of a checkout step. */
export const BottomFunnelMessageView = ({ message = '' }: { message?: string }) =>
  message ? (
    <View style={styles.strip}>
      <Text type="small" style={styles.text}>
        {message}
      </Text>
    </View>
  ) : null;

const styles = createStyles(({ colors }) => ({
  strip: {
    width: '100%',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.lightCream,
    borderBottomWidth: 1,
    borderBottomColor: colors.orange,
  },
  text: { color: colors.orange, textAlign: 'center' },
}));
