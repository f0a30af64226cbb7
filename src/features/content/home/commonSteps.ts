import { ConfigHelper } from '@/config/ConfigHelper';
import { isTourDue, launchCount } from '@/features/account/onboarding/launchCount';
import { askForTracking } from '@/features/analytics/services/askForTracking';
import { offerNotifications } from '@/features/inbox/invitation/offerNotifications';
import { beginInbox } from '@/features/inbox/services/beginInbox';
import { openWhatWaits } from '@/navigation/onceHome';
import { pause } from '@/platform/pause';
import { loadIntoStore } from '@/store/loadIntoStore';
import { adPlaces } from '../ads/adPlaces';
import { categoryContent } from '../services/categoryContent';
import { HomeActions } from '../state/HomeActions';
import { type HomeStart, isHomeInFront } from './homeSteps';

/** Milliseconds for a first look at the page. */
const FIRST_LOOK = 4000;

/** Asks whether messages may come, but not in the first launch, nor in the one with the tour of the account. */
async function inviteToMessages(): Promise<void> {
  await pause(FIRST_LOOK);
  const isQuiet = (await launchCount()) <= 1 || (await isTourDue());
  if (!isQuiet && isHomeInFront()) await offerNotifications('homepage');
}

/** What both roots do after their own questions to the shopper. */
export const commonSteps: HomeStart['steps'] = [
  { name: 'The question about tracking', run: askForTracking, isAwaited: true },
  { name: 'The messages of the shop', run: beginInbox },
  { name: 'The link that waits for the home page', run: openWhatWaits },
  { name: 'The invitation to let messages come', run: inviteToMessages },
  {
    name: 'The live stock flag',
    run: () => ConfigHelper.isSSEEnabled() && loadIntoStore(HomeActions.getIsSSEActive()),
  },
  { name: 'The content of categories', run: categoryContent.loadList },
  { name: 'The places let to advertisers', run: adPlaces.reload },
];
