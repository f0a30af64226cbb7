import { lazy, Suspense, useSyncExternalStore } from 'react';
import { invitation } from './offerNotifications';

const Modal = lazy(async () => ({
  default: (await import('./PushNotificationOptInModal')).PushNotificationOptInModal,
}));

/** Lies over every page: whichever has asked, the shopper may have gone on meanwhile. */
export function PushInvitation() {
  const page = useSyncExternalStore(invitation.subscribe, invitation.current);
  if (!page) return null;
  return (
    <Suspense>
      <Modal pageType={page} onClose={invitation.close} />
    </Suspense>
  );
}
