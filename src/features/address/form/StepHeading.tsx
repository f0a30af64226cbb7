import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  step: number;
  title: string;
  isDone: boolean;
  /** Dims a step whose turn has not come yet. */
  isAhead?: boolean;
}

export const StepHeading = ({ step, title, isDone, isAhead = false }: Props) => (
  <View style={styles.row}>
    <View style={[styles.number, isDone && styles.done, isAhead && styles.ahead]}>
      <Text textType="bold" maxFontSizeMultiplier={1} style={(isDone || !isAhead) && styles.onColour}>
        {step}
      </Text>
    </View>
    <Text role="heading" type="medium" textType="bold" isQuiet={isAhead} style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  number: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.jaguar,
  },
  done: { backgroundColor: colors.emerald },
  ahead: { backgroundColor: colors.silver },
  onColour: { color: colors.white },
  title: { flexShrink: 1 },
}));
