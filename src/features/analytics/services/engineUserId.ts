import { madeOnce } from '@/storage/madeOnce';
import { StringUtils } from '@/utils/StringUtils';

/** Id of this installation at the recommendation engines. */
export const getEngineUserId = madeOnce('RECOMMENDATION_USER_ID', StringUtils.generateUUID);
