import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Checkbox } from '@/components/form/Checkbox';
import { RadioButton } from '@/components/form/RadioButton';
import { Text } from '@/components/text/Text';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { createStyles } from '@/theme/createStyles';

interface Props {
  option: FilterOption;
  index: number;
  isActive: boolean;
  onPress: () => void;
  isRadio?: boolean;
  isInSheet?: boolean;
}

/** An option of a facet on its own line. */
export const OptionRow = ({ option, index, isActive, onPress, isRadio = false, isInSheet }: Props) => {
  // The number of a price band is its lower bound.
  const hasCount = option.count > 0 && option.revampMaxCount === 0;
  return (
    <Touchable
      onPress={onPress}
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isActive}
      style={styles.option}
      testID={`radiobtnSort_${index}`}
    >
      <View pointerEvents="none">
        {isRadio ? <RadioButton selected={isActive} /> : <Checkbox selected={isActive} />}
      </View>
      <Text
        textType={isActive ? 'bold' : 'normal'}
        style={styles.title}
        testID={`txtRefine${isInSheet ? 'Single' : ''}SelectionText_${option.displayTitle}`}
      >
        {option.displayTitle}
      </Text>
      {hasCount && (
        <Text type="small" isQuiet>
          {option.count}
        </Text>
      )}
    </Touchable>
  );
};

const styles = createStyles(({ layout }) => ({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: layout.screenPadding,
  },
  title: { flex: 1 },
}));
