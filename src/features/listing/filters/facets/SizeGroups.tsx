import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { compareSizes } from '@/features/search/services/facets/sizeOrder';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';

interface Props {
  systems: readonly Filter[];
  isChosen: (system: Filter, option: FilterOption) => boolean;
  onPress: (system: Filter, option: FilterOption) => void;
}

/** Sizes side by side, from small to large, those of each system under its name. */
export const SizeGroups = ({ systems, isChosen, onPress }: Props) => (
  <View style={styles.whole}>
    {systems.map((system) => (
      <ChoiceGroup key={system.key} role="group" aria-label={system.title}>
        {systems.length > 1 && (
          <Text type="small" textType="bold" role="heading" style={styles.heading} testID="txtSizeTitle">
            {system.title}
          </Text>
        )}
        <View style={styles.grid}>
          {[...system.options]
            .sort((one, other) => compareSizes(one.displayTitle, other.displayTitle))
            .map((option, index) => {
              const isActive = isChosen(system, option);
              return (
                <Touchable
                  key={option.key}
                  onPress={() => onPress(system, option)}
                  role="checkbox"
                  aria-checked={isActive}
                  style={[styles.size, isActive && styles.chosen]}
                  testID={`${option.displayTitle}SizeFilterElements${index}`}
                >
                  <Text
                    textType={isActive ? 'bold' : 'medium'}
                    numberOfLines={1}
                    style={isActive && styles.light}
                    testID="txtSizeValue"
                  >
                    {option.displayTitle}
                  </Text>
                </Touchable>
              );
            })}
        </View>
      </ChoiceGroup>
    ))}
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  whole: { gap: 16, paddingHorizontal: layout.screenPadding, paddingVertical: 8 },
  heading: { marginBottom: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  size: {
    minHeight: 44,
    minWidth: 56,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.jaguar, backgroundColor: colors.jaguar },
  light: { color: colors.white },
}));
