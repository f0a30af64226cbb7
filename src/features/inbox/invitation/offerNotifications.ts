import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { observable } from '@/utils/observable';
import { AndroidOptIn } from './AndroidOptIn';

/** Pages that invite the shopper, as analytics call them. */
export type InvitingPage = 'homepage' | 'plp' | 'pdp';

/** The page with an open invitation, for the one place that draws it. */
export const invitingPage = observable<InvitingPage | undefined>(undefined);

/**
 * Invites the shopper to allow messages, if the phone can still ask and there was no invitation lately. Resolves to
 * whether it was shown.
 */
export async function offerNotifications(page: InvitingPage): Promise<boolean> {
  try {
    if (invitingPage.get() || !(await AndroidOptIn.checkVisitedDate())) return false;
    if (!(await AndroidOptIn.noteWhetherSystemAsks())) return false;
    await AndroidOptIn.setVisitedDate();
    invitingPage.set(page);
    return true;
  } catch (error) {
    Logger.warn('The invitation to notifications failed', error);
    return false;
  }
}

const VISITS = LocalStorageKeys.VISIT_COUNTS;
const ENOUGH_VISITS = 4;

/** Counts products over all visits. From a certain number on, each one may invite the shopper. */
export async function countProductVisit(): Promise<void> {
  try {
    const visits = ((await LocalStorage.get<number>(VISITS)) ?? 0) + 1;
    if (visits < ENOUGH_VISITS) await LocalStorage.set(VISITS, visits);
    else if (await offerNotifications('pdp')) await LocalStorage.remove(VISITS);
  } catch (error) {
    Logger.info('Counting the seen products failed', error);
  }
}
