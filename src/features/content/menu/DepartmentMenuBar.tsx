import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Touchable } from '@/components/button/Touchable';
import { useSelectedInView } from '@/components/button/useSelectedInView';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textDesign';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { type DepartmentMenuProps, isDrawn } from './departmentChoice';
import { type MenuDesign, tokenDesign, usualDesign } from './menuDesign';

/** Up to four departments share the width of the screen; with more, the bar scrolls sideways. */
const MAX_SHARED = 4;

/** The departments under a screen's header. */
export const DepartmentMenuBar = memo(function DepartmentMenuBar({
  data,
  selectedDept,
  onItemPress,
  design: customDesign,
}: DepartmentMenuProps & { design?: MenuDesign }) {
  const view = useSelectedInView(data.findIndex(({ linkUrlText }) => linkUrlText === selectedDept));
  const isTokenDesign = useTokenDesign();
  const { width } = useWindowDimensions();
  if (data.length === 0) return null;
  const design = customDesign ?? (isTokenDesign ? tokenDesign() : usualDesign());
  return (
    <ChoiceGroup
      role="tablist"
      style={[
        styles.bar,
        { backgroundColor: design.picture ? undefined : (design.ground ?? theme.colors.white) },
      ]}
      testID="viwDepartmentMenu"
    >
      <ScrollView
        {...view.row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {data.map((entry, index) => {
          if (!isDrawn(entry)) return null;
          const { type, linkUrlText, departmentBadges } = entry;
          const isSelected = linkUrlText === selectedDept;
          const { item, title } = isSelected ? design.selected : design.other;
          return (
            <Touchable
              key={`${linkUrlText}-${index}`}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onItemPress(linkUrlText)}
              onLayout={view.measureTab(index)}
              style={[
                styles.item,
                item,
                data.length <= MAX_SHARED && styles.shared,
                design.isWide && { minWidth: width / 2 - 20 },
              ]}
            >
              <Text
                textType={isSelected ? 'bold' : 'medium'}
                maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
                style={title}
                testID={type}
              >
                {type}
              </Text>
              {departmentBadges.isBadgeEnabled && departmentBadges.badges !== '' && (
                <Text
                  type="smaller"
                  textType="bold"
                  maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
                  style={styles.badge}
                >
                  {departmentBadges.badges}
                </Text>
              )}
              {isSelected && design.line && <View style={[styles.line, { backgroundColor: design.line }]} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </ChoiceGroup>
  );
});

const styles = createStyles(({ colors, layout }) => ({
  bar: { borderBottomWidth: 1, borderBottomColor: colors.whiteSmokeDarker },
  row: { flexGrow: 1, paddingHorizontal: layout.screenPadding - 10, gap: 4 },
  // A badge is read after the name, and stands above it.
  item: { flexDirection: 'column-reverse', alignItems: 'center', justifyContent: 'center' },
  shared: { flexGrow: 1 },
  line: { position: 'absolute', bottom: 4, start: '50%', marginStart: -20, width: 40, height: 2 },
  badge: { color: colors.watermelon },
}));
