/*
 * Wraps the general toolbar and fills its right side with the view switch and the search button.
 * The switch is drawn from plain squares in the colour that the toolbar hands to renderRight, so
 * it matches the search icon beside it.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  totalHits?: number;
  onBackPress: () => void;
  onSearchPress: () => void;
  /**
   * The current view, which is also what the switch depicts: four large squares when true, nine
   * small ones when false.
   */
  isPictures: boolean;
  /** Missing where there is only one view of the products. */
  onViewPress?: () => void;
}

/** The listing's title, a search button, and a switch for the view of the products. */
export function ListingToolbar({ isPictures, onViewPress, onSearchPress, ...bar }: Props) {
  const { t } = useTranslation();
  // The rest props carry the title, the number of hits and the back handler to the toolbar
  // unchanged.
  return (
    <NavToolbar
      {...bar}
      displayBackArrow
      hideDivider
      renderRight={(ink) => (
        <View style={styles.signs}>
          {onViewPress && (
            <Touchable
              onPress={onViewPress}
              hitSlop={12}
              aria-label={t('discovery:picturesOnly')}
              aria-pressed={isPictures}
              style={styles.grid}
              testID="btnViewStyle"
            >
              {Array.from({ length: isPictures ? 4 : 9 }, (_, at) => (
                <View key={at} style={[isPictures ? styles.large : styles.small, { backgroundColor: ink }]} />
              ))}
            </Touchable>
          )}
          <FontIcon
            name="search"
            size={20}
            color={ink}
            aria-label={t('common:searchFor')}
            onPress={onSearchPress}
            testID="toSearchIcon"
          />
        </View>
      )}
    />
  );
}

/**
 * The squares have to fit the 18 wide grid with gaps of 2, or they wrap too early. Two large ones
 * take 8 + 2 + 8 = 18, and three small ones take 3 * 4.6 + 2 * 2 = 17.8.
 */
const styles = createStyles(() => ({
  signs: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  grid: { width: 18, height: 18, flexDirection: 'row', flexWrap: 'wrap', gap: 2, alignContent: 'center' },
  large: { width: 8, height: 8, borderRadius: 1 },
  small: { width: 4.6, height: 4.6, borderRadius: 1 },
}));
