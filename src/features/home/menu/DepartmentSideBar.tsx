import { memo } from 'react';
import { ScrollView } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { chooseDepartment, type DepartmentMenuProps, isDrawn } from './departmentChoice';

export const SIDE_BAR_WIDTH = 96;

/** The departments beside their categories. */
export const DepartmentSideBar = memo(function DepartmentSideBar({
  data,
  selectedDept,
  onItemPress,
}: DepartmentMenuProps) {
  return (
    <ChoiceGroup role="tablist" style={styles.bar} testID="viwDepartmentMenu">
      <ScrollView showsVerticalScrollIndicator={false}>
        {data.map((entry, index) => {
          if (!isDrawn(entry)) return null;
          const isSelected = entry.linkUrlText === selectedDept;
          return (
            <Touchable
              key={`${entry.linkUrlText}-${index}`}
              role="tab"
              aria-selected={isSelected}
              onPress={() => chooseDepartment(entry, () => onItemPress(entry, index))}
              style={[styles.item, isSelected && styles.selected]}
            >
              <Text
                type="small"
                textType={isSelected ? 'bold' : 'medium'}
                numberOfLines={2}
                style={isSelected ? styles.chosen : styles.quiet}
                testID={entry.type}
              >
                {entry.type}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </ChoiceGroup>
  );
});

const styles = createStyles(({ colors }) => ({
  bar: { width: SIDE_BAR_WIDTH, backgroundColor: colors.whiteSmoke },
  item: {
    minHeight: 64,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderStartWidth: 3,
    borderStartColor: 'transparent',
  },
  selected: { backgroundColor: colors.white, borderStartColor: colors.brandColor },
  chosen: { color: legible(colors.brandColor) },
  quiet: { color: colors.gray },
}));
