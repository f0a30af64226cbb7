import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Text } from './Text';

/** Steps in their order. */
export const NumberedSteps = ({ steps }: { steps: readonly string[] }) =>
  steps.map((step, at) => (
    <View key={step} style={styles.step}>
      <View style={styles.number}>
        <Text type="small" textType="bold" maxFontSizeMultiplier={1}>
          {at + 1}
        </Text>
      </View>
      <Text style={styles.text}>{step}</Text>
    </View>
  ));

const styles = createStyles(({ colors }) => ({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.snow,
  },
  text: { flex: 1 },
}));
