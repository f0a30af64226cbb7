import { isTourDue, launchCount } from '@/features/account/onboarding/launchCount';
import { offerNotifications } from '@/features/inbox/invitation/offerNotifications';
import { pause } from '@/platform/pause';
import { isHomeInFront } from './homeSteps';

/** Milliseconds for a first look at the page. */
const FIRST_LOOK = 4000;

/** Asks whether messages may come, but not in the first launch, nor in the one with the tour of the account. */
export async function inviteToMessages(): Promise<void> {
  await pause(FIRST_LOOK);
  const isQuiet = (await launchCount()) <= 1 || (await isTourDue());
  if (!isQuiet && isHomeInFront()) await offerNotifications('homepage');
}
