import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import { experienceRequests } from './experienceRequests';
import { railRequests } from './railRequests';
import { shopperRecords } from './shopperRecords';

/** Every question to the personalisation engine is one request. */
export const MonetateService = {
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,
};
