import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Text } from '../text/Text';

/** A message at the bottom of a checkout step. */
export function BottomFunnelMessageView({ message = '' }: { message?: string }) {
  const isTokenDesign = useTokenDesign();
  if (!message) return null;
  return (
    <View style={[styles.strip, isTokenDesign ? styles.framed : styles.underlined]}>
      <Text type="small" style={[styles.text, isTokenDesign ? styles.dark : styles.orange]}>
        {message}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => {
  const { getBackgroundColor, getBorderVariant, getCoreToken, getTextColor } = designTokenUtils;
  return {
    strip: { width: '100%', paddingVertical: 8, paddingHorizontal: 16 },
    underlined: {
      backgroundColor: colors.lightCream,
      borderBottomWidth: 1,
      borderBottomColor: colors.orange,
    },
    framed: {
      backgroundColor: getBackgroundColor('subtle'),
      borderWidth: 1,
      borderColor: getBorderVariant('brand', 'subtle'),
      borderRadius: getCoreToken('radius', '3x'),
    },
    text: { textAlign: 'center' },
    orange: { color: colors.orange },
    dark: { color: getTextColor('default') },
  };
});
