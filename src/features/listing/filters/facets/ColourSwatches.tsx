import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { getColorCode } from '@/features/search/services/colourSwatches';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  options: readonly FilterOption[];
  isChosen: (option: FilterOption) => boolean;
  onPress: (option: FilterOption) => void;
}

/** Colours as dots, three beside each other. */
export const ColourSwatches = ({ options, isChosen, onPress }: Props) => (
  <View style={styles.grid}>
    {options.map((option, index) => {
      const isActive = isChosen(option);
      const colour = getColorCode(option.displayTitle);
      return (
        <Touchable
          key={option.key}
          onPress={() => onPress(option)}
          role="checkbox"
          aria-checked={isActive}
          style={styles.cell}
          testID={`radiobtnSort_${index}`}
        >
          <View style={[styles.ring, isActive && styles.chosen]}>
            <View style={[styles.dot, { backgroundColor: colour || theme.colors.lightestGray }]}>
              {isActive && (
                <View style={styles.mark}>
                  <FontIcon name="check" size={10} color={theme.colors.white} />
                </View>
              )}
            </View>
          </View>
          <Text type="small" textType={isActive ? 'bold' : 'normal'} numberOfLines={1} style={styles.name}>
            {option.displayTitle}
          </Text>
          {option.count > 0 && (
            <Text type="small" isQuiet>
              {option.count}
            </Text>
          )}
        </Touchable>
      );
    })}
  </View>
);

const styles = createStyles(({ colors }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingVertical: 8, rowGap: 12 },
  cell: { width: '33.33%', alignItems: 'center', paddingHorizontal: 2 },
  ring: { padding: 3, borderRadius: 23, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: colors.jaguar },
  dot: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Visible on every colour.
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.jaguar,
  },
  name: { marginTop: 4, textAlign: 'center' },
}));
