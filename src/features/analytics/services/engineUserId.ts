import { generateOnce } from '@/storage/generateOnce';
import { generateUUID } from '@/utils/generateUUID';

/** Id of this installation at the recommendation engines. */
export const getEngineUserId = generateOnce('RECOMMENDATION_USER_ID', generateUUID);
