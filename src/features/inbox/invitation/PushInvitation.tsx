import { lazy, Suspense, useSyncExternalStore } from 'react';
import { invitation } from './offerNotifications';

const Modal = lazy(async () => ({
  default: (await import('./PushNotificationOptInModal')).PushNotificationOptInModal,
}));

/** Covers every page, because the shopper may have moved on since the question. */
export function PushInvitation() {
  const page = useSyncExternalStore(invitation.subscribe, invitation.current);
  if (!page) return null;
  return (
    <Suspense>
      <Modal pageType={page} onClose={invitation.close} />
    </Suspense>
  );
}
