import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useOnReturn } from '@/components/base/useOnReturn';
import { followPermission } from '@/features/inbox/services/messagesMayCome';
import { NotificationSelector } from '@/features/inbox/state/NotificationSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Logger } from '@/utils/Logger';

const look = (): void => {
  followPermission().catch((error) => Logger.info('Nobody was told whether messages may come', error));
};

/** Whether messages may come to this phone. Its own settings may have changed it while the page was away. */
export function useMessagesMayCome(): boolean {
  const { isFocused } = useAppNavigation();
  useFocusEffect(look);
  useOnReturn(() => isFocused() && look());
  return useSelector(NotificationSelector.getNotificationEnable);
}
