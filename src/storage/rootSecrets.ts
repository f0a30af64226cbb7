import { appRoot } from '@/root';
import { credentials } from './credentials';

const secret = (name: string) => {
  const entry = `${appRoot}.${name}`;
  return {
    /** Null also for an entry that can no longer be opened, as after a change of the phone's lock. */
    read: () => credentials.get(entry),
    write: (text: string) => credentials.set(entry, text),
  };
};

/** Secrets of this root that must survive a restart. */
export const rootSecrets = {
  session: secret('session'),
  cookies: secret('cookies'),
  guestCartToken: secret('guestCartToken'),
  /** Stored under its older name. */
  ordersAwaitingCode: secret('unconfirmedOrders'),
  /** With names and addresses. */
  acceptedChanges: secret('acceptedChanges'),
  orderChoices: secret('orderChoices'),
};
