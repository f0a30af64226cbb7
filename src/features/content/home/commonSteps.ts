import { ConfigHelper } from '@/config/ConfigHelper';
import { askForTracking } from '@/features/analytics/services/askForTracking';
import { beginInbox } from '@/features/inbox/services/beginInbox';
import { openWhatWaits } from '@/navigation/onceHome';
import { loadIntoStore } from '@/store/loadIntoStore';
import { adPlaces } from '../ads/adPlaces';
import { categoryContent } from '../services/categoryContent';
import { HomeActions } from '../state/HomeActions';
import type { HomeStart } from './homeSteps';
import { inviteToMessages } from './inviteToMessages';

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
