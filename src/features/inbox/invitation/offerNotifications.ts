import { Logger } from '@/utils/Logger';
import { AndroidOptIn } from './AndroidOptIn';

/** Where the shopper is invited. */
export type InvitingPage = 'home' | 'plp' | 'pdp';

let shownOn: InvitingPage | undefined;
const listeners = new Set<() => void>();

function set(page: InvitingPage | undefined): void {
  shownOn = page;
  for (const listener of listeners) listener();
}

/** The invitation that is open, for the one place that draws it. */
export const invitation = {
  current: () => shownOn,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  close: () => set(undefined),
};

/** Invites the shopper to let messages come, where the phone allows to ask and has not been asked lately. */
export async function offerNotifications(page: InvitingPage): Promise<void> {
  try {
    if (shownOn || !(await AndroidOptIn.checkVisitedDate())) return;
    if (!(await AndroidOptIn.checkNotificationPermission())) return;
    await AndroidOptIn.setVisitedDate();
    set(page);
  } catch (error) {
    Logger.warn('Nobody was invited to let messages come', error);
  }
}
