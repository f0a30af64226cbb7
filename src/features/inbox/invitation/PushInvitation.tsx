import { useSyncExternalStore } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { invitingPage } from './offerNotifications';

const Modal = lazyPart(async () => (await import('./PushNotificationOptInModal')).PushNotificationOptInModal);

/** Shown over every page, because the shopper may have opened another one meanwhile. */
export function PushInvitation() {
  const page = useSyncExternalStore(invitingPage.subscribe, invitingPage.get);
  return page && <Modal pageType={page} onClose={() => invitingPage.set(undefined)} />;
}
