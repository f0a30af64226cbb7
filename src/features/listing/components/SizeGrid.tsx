import { View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { compareSizes } from '@/features/search/services/facets/sizeOrder';
import { createStyles } from '@/theme/createStyles';

interface Props {
  options: readonly FilterOption[];
  chosen: readonly string[];
  onPress: (option: FilterOption) => void;
}

/** Sizes side by side, from small to large. */
export const SizeGrid = ({ options, chosen, onPress }: Props) => (
  <View style={styles.grid}>
    {[...options]
      .sort((one, other) => compareSizes(one.displayTitle, other.displayTitle))
      .map((option, index) => {
        const isActive = chosen.includes(String(option.key));
        return (
          <Touchable
            key={option.key}
            onPress={() => onPress(option)}
            accessibilityRole="checkbox"
            aria-checked={isActive}
            style={[styles.size, isActive && styles.chosen]}
            {...testProps(`radiobtnSort_${index}`)}
          >
            <Text textType={isActive ? 'bold' : 'medium'} numberOfLines={1} style={isActive && styles.light}>
              {option.displayTitle}
            </Text>
          </Touchable>
        );
      })}
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 8,
  },
  size: {
    height: 44,
    minWidth: 64,
    paddingHorizontal: 14,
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
