import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { CountBadge } from '@/components/text/CountBadge';
import { FontIcon } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationUtils } from '@/navigation/NavigationUtils';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { NotificationSelector } from '../state/NotificationSelector';

/** Opens the shopper's messages, and says how many are new. */
export function NotificationBell({ color }: { color: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const count = useSelector(NotificationSelector.getNotificationCountState);
  const title = t('screenTitle:notifications');
  return (
    <Touchable
      aria-label={count > 0 ? `${title}, ${t('myAccount:unreadMessages', { count })}` : title}
      hitSlop={10}
      onPress={() => NavigationUtils.navigateToScreen(navigation, RouteNames.notificationCenterScreen)}
      testID="btnNotifications"
    >
      <FontIcon name="Bell-Notifications" size={24} color={color} />
      <CountBadge count={count} testID="unreadBadge" />
    </Touchable>
  );
}
