import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { lazyPart } from '@/components/base/lazyPart';
import { useInsets } from '@/components/base/useInsets';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME, roomFor } from '@/components/text/textDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { nameOfTab } from '@/navigation/links/nameInReports';
import { checkoutRoutes } from '@/navigation/routes/checkoutRoutes';
import type { Tab } from '@/navigation/routes/routeTable';
import { setTabBarHeight } from '@/navigation/tabBarHeight';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';

// Loaded later, because the basket is unknown before the tabs are shown.
const BasketBadge = lazyPart(async () => (await import('./BasketBadge')).BasketBadge);
const OrderCodeReminder = lazyPart(
  async () => (await import('@/features/confirmation/OrderCodeReminder')).OrderCodeReminder,
);

/** Width of the longest tab name at the default text size. */
const LONGEST_NAME = 64;

/** The bottom tabs. Their height is noted for pages that fill the screen. */
export function TabBar({ tabs, state, descriptors, navigation }: BottomTabBarProps & { tabs: Tab[] }) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const { width } = useWindowDimensions();
  const openTab = state.routes[state.index];
  const screen = getFocusedRouteNameFromRoute(descriptors[openTab.key].route);
  const isAtCheckout = screen !== undefined && screen in checkoutRoutes;
  const { shows, marks = openTab.name } = tabs.find(({ name }) => name === openTab.name)!;
  const isCovered = shows.routes.some(({ name, hidesTabs }) => name === screen && hidesTabs);
  const shownTabs = tabs.filter(({ isShown }) => isShown());
  const maxScale = Math.max(1, Math.min(MAX_SCALE_IN_FRAME, width / shownTabs.length / LONGEST_NAME));

  const pressTab = (name: string) => {
    const { key, params } = state.routes.find((route) => route.name === name)!;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (name !== openTab.name && !defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
    }
  };

  return (
    <>
      {!isCovered && !isAtCheckout && <OrderCodeReminder />}
      <ChoiceGroup
        role="tablist"
        onLayout={({ nativeEvent }) => setTabBarHeight(nativeEvent.layout.height)}
        style={[
          styles.bar,
          { minHeight: 32 + roomFor(18, MAX_SCALE_IN_FRAME) + bottom, paddingBottom: bottom },
          isCovered && styles.covered,
        ]}
      >
        {shownTabs.map(({ name, icon, hasBadge, label: text }) => {
          const color = name === marks ? legible(theme.colors.brandColor) : theme.colors.darkGray;
          return (
            <Touchable
              key={name}
              role="tab"
              aria-selected={name === marks}
              onPress={() => pressTab(name)}
              accessibilityShowsLargeContentViewer
              accessibilityLargeContentTitle={t(text)}
              style={styles.tab}
              testID={`tab-${nameOfTab(name)}`}
            >
              <View style={styles.icon}>
                <FontIcon testID={`lbl${icon}Icon`} name={icon} size={24} color={color} />
                {hasBadge && <BasketBadge />}
              </View>
              <Text
                type="smaller"
                textType="medium"
                numberOfLines={1}
                maxFontSizeMultiplier={maxScale}
                style={[styles.label, { color }]}
              >
                {t(text)}
              </Text>
            </Touchable>
          );
        })}
      </ChoiceGroup>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: isHybris ? colors.lightGray : colors.darkGray,
    backgroundColor: colors.white,
    elevation: 8,
  },
  covered: { display: 'none' },
  tab: { flex: 1, alignItems: 'center', padding: 5 },
  icon: { height: 28, justifyContent: 'center' },
  // A narrow phone has no room for distances beside a name.
  label: { marginHorizontal: -5, maxWidth: '120%', textAlign: 'center' },
}));
