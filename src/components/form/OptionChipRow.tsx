import { ScrollView, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Touchable } from '../button/Touchable';
import { Text } from '../text/Text';

interface ChipOption {
  key: string;
  name: string;
  /** The two back ends know an option by different names. */
  code?: string;
  id?: string | number;
}

interface Props<Choice extends ChipOption> {
  options: readonly Choice[];
  optionTitle?: string;
  selectedItem?: Choice;
  handleSelection: (option: Choice) => void;
}

const identityOf = ({ code, id }: ChipOption) => code ?? id;

/** One question of a form, with its answers side by side. */
export function OptionChipRow<Choice extends ChipOption>({
  options,
  optionTitle = '',
  selectedItem,
  handleSelection,
}: Props<Choice>) {
  return (
    <View role="radiogroup" aria-label={optionTitle} style={styles.row}>
      <Text textType="medium" style={styles.title}>
        {optionTitle}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {options.map((option) => {
          const isSelected = selectedItem !== undefined && identityOf(selectedItem) === identityOf(option);
          return (
            <Touchable
              key={option.key}
              role="radio"
              aria-checked={isSelected}
              activeOpacity={0.7}
              onPress={() => handleSelection(option)}
              style={[styles.chip, isSelected && styles.selected]}
              testID={`chip_${option.key}`}
            >
              <Text type="small" textType={isSelected ? 'bold' : 'regular'}>
                {option.name}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: { gap: 8, paddingVertical: 12 },
  title: { paddingHorizontal: layout.screenPadding },
  chips: { gap: 8, paddingHorizontal: layout.screenPadding },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.silver,
  },
  selected: { borderColor: colors.jaguar },
}));
