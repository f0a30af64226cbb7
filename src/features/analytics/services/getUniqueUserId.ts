import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { madeOnce } from '@/storage/madeOnce';
import { StringUtils } from '@/utils/StringUtils';

/** Under which the search engine knows this installation. It tells nothing of the shopper. */
export const getUniqueUserId = madeOnce(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, StringUtils.generateUUID);
