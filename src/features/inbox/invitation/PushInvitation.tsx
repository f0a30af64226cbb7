import { useSyncExternalStore } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { invitation } from './offerNotifications';

const Modal = lazyPart(async () => (await import('./PushNotificationOptInModal')).PushNotificationOptInModal);

/** Shown over every page, because the shopper may have opened another one meanwhile. */
export function PushInvitation() {
  const page = useSyncExternalStore(invitation.subscribe, invitation.current);
  return page && <Modal pageType={page} onClose={invitation.close} />;
}
