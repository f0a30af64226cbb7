import { CredentialStore } from '@/platform/CredentialStore';
import { appRoot } from '@/root';
import { Logger } from '@/utils/Logger';

const secret = (name: string) => {
  const entry = `${appRoot}.${name}`;
  return {
    /** Null also for an entry that can no longer be opened, as after a change of the phone's lock. */
    async read(): Promise<string | null> {
      try {
        return (await CredentialStore.get(entry)) || null;
      } catch (error) {
        Logger.warn(`The entry ${entry} could not be read`, error);
        return null;
      }
    },
    write: (text: string): Promise<void> =>
      text ? CredentialStore.set(entry, text) : CredentialStore.remove(entry),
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
};
