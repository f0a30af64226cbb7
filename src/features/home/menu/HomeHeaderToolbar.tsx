import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { SearchBar } from '@/components/form/SearchBar';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { barLook } from '@/components/toolbar/barLook';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { HomeSelector } from '../state/HomeSelector';
import { NavigationLogo } from './NavigationLogo';

interface Props {
  /** Whose search suggestions take turns in the bar. */
  department?: string;
  navigateToSearchScreen: () => void;
  onOvantiPress: () => void;
  /** Missing where there are no messages to read. */
  onNotificationPress?: () => void;
  notificationUnReadCount?: number;
  /** Missing where nothing can be scanned. */
  navigateToScanScreen?: () => void;
}

type Suggestions = Partial<Record<string, { value: string | null }[]>> | null;

interface SignProps {
  name: GlyphName;
  color: string;
  label: string;
  isMarked?: boolean;
  onPress: () => void;
  testID: string;
}

const Sign = ({ name, color, label, isMarked, onPress, testID }: SignProps) => (
  <Touchable onPress={onPress} hitSlop={10} aria-label={label} testID={testID}>
    <FontIcon name={name} size={24} color={color} />
    {isMarked && <View style={styles.mark} />}
  </Touchable>
);

/** The shop's sign, the way to search it, and what is the shopper's own. */
export function HomeHeaderToolbar({
  department = '',
  navigateToSearchScreen,
  onOvantiPress,
  onNotificationPress,
  notificationUnReadCount = 0,
  navigateToScanScreen,
}: Props) {
  const { t } = useTranslation();
  const suggestions = useSelector(HomeSelector.getSearchDynamicPlaceholders) as Suggestions;
  const { ground, ink } = barLook();
  return (
    <View style={[styles.toolbar, { backgroundColor: ground }]}>
      <NavigationLogo />
      <SearchBar
        editable={false}
        showIconRight={false}
        showScanIcon={navigateToScanScreen !== undefined}
        onScanPress={navigateToScanScreen}
        searchPlaceholderTexts={suggestions?.[department]}
        onViewPress={navigateToSearchScreen}
        containerStyle={styles.search}
        searchBarStyle={styles.bar}
      />
      <Sign
        name="ovanti"
        color={ink}
        label={t('screenTitle:ovanti')}
        onPress={onOvantiPress}
        testID="btnOvanti"
      />
      {onNotificationPress && (
        <Sign
          name="notifications-icon"
          color={ink}
          label={t('screenTitle:notifications')}
          isMarked={notificationUnReadCount > 0}
          onPress={onNotificationPress}
          testID="btnNotifications"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 8,
  },
  search: { flex: 1, borderBottomWidth: 0 },
  bar: { marginHorizontal: 0, height: 36, minHeight: 36 },
  mark: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.watermelon,
  },
}));
