import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props<Value extends string> {
  options: readonly Value[];
  value?: Value;
  /** Gets undefined when the chosen value is pressed again. */
  onChoose: (value?: Value) => void;
}

/** A few words of which one can be chosen. */
export const Choices = <Value extends string>({ options, value, onChoose }: Props<Value>) => (
  <View style={styles.row}>
    {options.map((option) => (
      <Touchable
        key={option}
        aria-pressed={option === value}
        onPress={() => onChoose(option === value ? undefined : option)}
        style={[styles.chip, option === value && styles.chosen]}
      >
        <Text type="small" style={option === value && styles.chosenText}>
          {option}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.lightGrayTwo,
  },
  chosen: { backgroundColor: colors.jaguar, borderColor: colors.jaguar },
  chosenText: { color: colors.white },
}));
