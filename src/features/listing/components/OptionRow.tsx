import { View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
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
  /** One of several that exclude each other. */
  isRadio?: boolean;
  /** Shown before the name. */
  colour?: string;
}

/** One option of a sheet, in a line of its own. */
export const OptionRow = ({ option, index, isActive, onPress, isRadio = false, colour }: Props) => (
  <Touchable
    onPress={onPress}
    accessibilityRole={isRadio ? 'radio' : 'checkbox'}
    aria-checked={isActive}
    style={styles.option}
    {...testProps(`radiobtnSort_${index}`)}
  >
    <View pointerEvents="none">
      {isRadio ? <RadioButton selected={isActive} hideLabel /> : <Checkbox selected={isActive} />}
    </View>
    {colour !== undefined && <View style={[styles.swatch, { backgroundColor: colour || undefined }]} />}
    <Text textType={isActive ? 'bold' : 'normal'} style={styles.title}>
      {option.displayTitle}
    </Text>
    {!isRadio && option.count > 0 && (
      <Text type="small" style={styles.count}>
        {option.count}
      </Text>
    )}
  </Touchable>
);

const styles = createStyles(({ colors, layout }) => ({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: layout.screenPadding,
  },
  swatch: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: colors.lightGray },
  title: { flex: 1 },
  count: { color: colors.gray },
}));
