import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useOnReturnToApp } from '@/components/base/useOnReturnToApp';
import { syncPushPermission } from '@/features/inbox/services/messagesMayCome';
import { NotificationSelector } from '@/features/inbox/state/NotificationSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const syncPermission = () => void syncPushPermission();

/** Whether messages may come to this phone. The phone's settings may have changed it meanwhile. */
export function useMessagesMayCome(): boolean {
  const { isFocused } = useAppNavigation();
  useFocusEffect(syncPermission);
  useOnReturnToApp(() => isFocused() && syncPermission());
  return useSelector(NotificationSelector.getNotificationEnable);
}
