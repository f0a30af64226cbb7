import { View } from 'react-native';
import { GradientMaskedText } from '@/components/text/GradientMaskedText';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { Words } from '../CardContent';

export const CbccHeaderText = ({ title, description }: Words) => (
  <View style={styles.place}>
    <GradientMaskedText role="heading" textType="bold" style={styles.title}>
      {title}
    </GradientMaskedText>
    {description && <Text style={styles.text}>{description}</Text>}
  </View>
);

const styles = createStyles(({ colors }) => ({
  place: { gap: 8, alignItems: 'center' },
  title: { fontSize: 32, lineHeight: 38, textAlign: 'center' },
  text: { color: colors.white, textAlign: 'center' },
}));
