/*
 * Draws a bell button whose badge and spoken label both follow the unread count in the store.
 */
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { CountBadge } from '@/components/text/CountBadge';
import { FontIcon } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { NotificationSelector } from '../state/NotificationSelector';

interface Props {
  color: string;
  onPress: () => void;
}

/** Opens the shopper's messages, and says how many are new. */
export function NotificationBell({ color, onPress }: Props) {
  const { t } = useTranslation();
  const count = useSelector(NotificationSelector.getNotificationCountState);
  // This is the whole label while nothing is unread. With a count of 2, a comma and the translated
  // text for 2 unread messages follow, so that the number is not left to the badge alone.
  const title = t('screenTitle:notifications');
  return (
    <Touchable
      aria-label={count > 0 ? `${title}, ${t('myAccount:unreadMessages', { count })}` : title}
      hitSlop={10}
      onPress={onPress}
      testID="btnNotifications"
    >
      <FontIcon name="Bell-Notifications" size={24} color={color} />
      <CountBadge count={count} testID="unreadBadge" />
    </Touchable>
  );
}
