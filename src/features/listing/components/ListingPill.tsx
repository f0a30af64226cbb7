/*
 * Floats a pill of buttons over a list, where the presence of each callback decides whether its
 * button appears. The text buttons are gathered in a list, stripped of those without a callback
 * and drawn in order, followed by the arrow to the top. Invisible spacers on both sides position
 * the pill and let touches through to the list.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  filterTitle: string;
  sortTitle: string;
  /** Missing while the header that has them is in sight. */
  onFilterPress?: () => void;
  /**
   * Given or left out on its own, so a parent that wants filter and order to appear together has
   * to pass both.
   */
  onSortPress?: () => void;
  /** Missing while the best sellers come first already, or can't. */
  onBestSellerPress?: () => void;
  /** Missing near the top of the list. */
  onTopPress?: () => void;
}

/**
 * Needs no props, so a single element made at load serves all renders.
 */
const orderSign = (
  <View>
    <FontIcon name="chevron-up" size={8} />
    <FontIcon name="chevron-down" size={8} />
  </View>
);

/** Floating buttons over a list: best sellers first, or filters and order, and back to the top. */
export function ListingPill(props: Props) {
  const { filterTitle, sortTitle, onFilterPress, onSortPress, onBestSellerPress, onTopPress } = props;
  const { t } = useTranslation();
  // Order matters here, as it is the order on screen. Filtering before drawing lets the dividers
  // go by the remaining positions: if only filter and order are left, filter is at 0 and has no
  // line before it.
  const words = [
    {
      title: t('discovery:sortByBestseller'),
      sign: orderSign,
      onPress: onBestSellerPress,
      testID: 'btnSortFilter',
    },
    { title: filterTitle, onPress: onFilterPress, testID: 'btnPillFilter' },
    { title: sortTitle, onPress: onSortPress, testID: 'btnPillSort' },
  ].filter(({ onPress }) => onPress);
  // Without this an empty white pill would float over the list.
  if (words.length === 0 && !onTopPress) return null;
  return (
    <View style={[styles.place, { bottom: ConfigHelper.sortAndScrollButtonBottomSpace() }]}>
      <View style={styles.before} />
      <View style={styles.pill}>
        {words.map(({ title, sign, onPress, testID }, at) => (
          <Touchable
            key={testID}
            onPress={onPress}
            testID={testID}
            style={[styles.part, at > 0 && styles.divided]}
          >
            {sign}
            <Text textType="medium" style={styles.title}>
              {title}
            </Text>
          </Touchable>
        ))}
        {onTopPress && (
          <Touchable
            onPress={onTopPress}
            aria-label={t('discovery:toTop')}
            testID="btnScrollToTop"
            style={[styles.part, words.length > 0 && styles.divided]}
          >
            <FontIcon name="chevron-up" size={14} />
          </Touchable>
        )}
      </View>
      <View style={styles.behind} />
    </View>
  );
}

/**
 * The spacers share the free width. On a screen of 390, a pill of 200 leaves 95 on each side and
 * is centred. A pill of 260 would leave 65 each, but the end keeps its 76 and the start gets 54,
 * so the pill moves 11 towards the start. The container is `box-none`, so only the pill itself
 * catches touches.
 */
const styles = createStyles(({ colors }) => ({
  place: { position: 'absolute', start: 0, end: 0, flexDirection: 'row', pointerEvents: 'box-none' },
  before: { flex: 1, pointerEvents: 'none' },
  // Centred, unless a narrow screen would leave no room for the customer care button.
  behind: { flex: 1, minWidth: 76, pointerEvents: 'none' },
  pill: {
    flexDirection: 'row',
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0,0,0,0.22)',
  },
  part: {
    flexDirection: 'row',
    gap: 8,
    height: 44,
    minWidth: 44,
    paddingHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  divided: { borderStartWidth: 1, borderColor: colors.lightestGray },
  title: { fontSize: 14, lineHeight: 20 },
}));
