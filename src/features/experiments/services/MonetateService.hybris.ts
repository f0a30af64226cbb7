import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import { getCartLinesFromEntries } from './cartLines';
import { engineEvents } from './engineEvents';
import { experienceRequests } from './experienceRequests';
import { railRequests } from './railRequests';
import { shopperRecords } from './shopperRecords';

/** Every question to the personalisation engine is one request. */
export const MonetateService = {
  initialize: async (): Promise<void> => {},
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,
  getCustomVariablesEvent: engineEvents.getCustomVariablesEvent,
  getCartLinesFromEntries,
};
