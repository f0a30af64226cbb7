import { madeOnce } from '@/storage/madeOnce';
import { StringUtils } from '@/utils/StringUtils';

/** Under which the recommendation engines know this installation. */
export const getEngineUserId = madeOnce('RECOMMENDATION_USER_ID', StringUtils.generateUUID);
