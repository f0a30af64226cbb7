import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useSelector } from 'react-redux';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { navigationToCome } from '@/navigation/toCome';
import { ChoiceGroup } from '@/platform/ChoiceGroup';

/** The bottom tabs. Pages that fill the screen leave room for them. */
export function TabBar({ basket, ...bar }: BottomTabBarProps & { basket?: string }) {
  const { t } = useTranslation();
  const count = useSelector(CartSelector.getBasketCount);
  const descriptors = { ...bar.descriptors };
  const route = bar.state.routes.find(({ name }) => name === basket);
  if (route && count > 0) {
    const tab = descriptors[route.key];
    // The kit draws each icon twice, and readers would say the number as often.
    const tabBarAccessibilityLabel = t('common:basketHolds', { count });
    descriptors[route.key] = { ...tab, options: { ...tab.options, tabBarAccessibilityLabel } };
  }
  return (
    <ChoiceGroup onLayout={({ nativeEvent }) => navigationToCome.setTabBarHeight(nativeEvent.layout.height)}>
      <BottomTabBar {...bar} descriptors={descriptors} />
    </ChoiceGroup>
  );
}
