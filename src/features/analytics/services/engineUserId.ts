import { madeOnce } from '@/storage/madeOnce';
import { generateUUID } from '@/utils/generateUUID';

/** Id of this installation at the recommendation engines. */
export const getEngineUserId = madeOnce('RECOMMENDATION_USER_ID', generateUUID);
