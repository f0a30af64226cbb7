import { memo } from 'react';
import { ScrollView } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { chooseDepartment, type DepartmentMenuProps, isDrawn } from './departmentChoice';
import { itemLook, type MenuLook } from './menuLook';
import { useSelectedInView } from './useSelectedInView';

/** The departments under a screen's header. */
export const DepartmentMenuBar = memo(function DepartmentMenuBar({
  data,
  selectedDept,
  onItemPress,
  look,
}: DepartmentMenuProps & { look?: MenuLook }) {
  const view = useSelectedInView(data.findIndex(({ linkUrlText }) => linkUrlText === selectedDept));
  if (data.length === 0) return null;
  return (
    <ChoiceGroup
      role="tablist"
      style={[styles.bar, look && { backgroundColor: look.ground }]}
      testID="viwDepartmentMenu"
    >
      <ScrollView
        ref={view.row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => view.setWidth(nativeEvent.layout.width)}
        onContentSizeChange={view.setContentWidth}
        contentContainerStyle={styles.row}
      >
        {data.map((entry, index) => {
          if (!isDrawn(entry)) return null;
          const { type, linkUrlText, departmentBadges } = entry;
          const isSelected = linkUrlText === selectedDept;
          return (
            <Touchable
              key={`${linkUrlText}-${index}`}
              role="tab"
              aria-selected={isSelected}
              onPress={() => chooseDepartment(entry, () => onItemPress(entry, index))}
              onLayout={({ nativeEvent }) => view.setTab(index, nativeEvent.layout)}
              style={[
                styles.item,
                isSelected && styles.selected,
                itemLook(look, isSelected),
                look?.isWide && { minWidth: theme.viewport.width / 2 - 20, justifyContent: 'center' },
              ]}
            >
              <Text
                textType={isSelected ? 'bold' : 'medium'}
                style={[
                  isSelected ? styles.chosen : styles.quiet,
                  look && { color: isSelected ? look.ink.selected : look.ink.other },
                ]}
                testID={type}
              >
                {type}
              </Text>
              {departmentBadges.isBadgeEnabled && departmentBadges.badges !== '' && (
                <Text type="smaller" textType="bold" style={styles.badge}>
                  {departmentBadges.badges}
                </Text>
              )}
            </Touchable>
          );
        })}
      </ScrollView>
    </ChoiceGroup>
  );
});

const styles = createStyles(({ colors, layout }) => ({
  bar: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.whiteSmokeDarker },
  row: { flexGrow: 1, paddingHorizontal: layout.screenPadding - 10, gap: 4 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 46,
    paddingHorizontal: 10,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.brandColor },
  chosen: { color: legible(colors.brandColor) },
  quiet: { color: colors.gray },
  badge: {
    color: colors.white,
    backgroundColor: colors.watermelon,
    borderRadius: 8,
    paddingHorizontal: 6,
    overflow: 'hidden',
  },
}));
