import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { madeOnce } from '@/storage/madeOnce';
import { generateUUID } from '@/utils/generateUUID';

/** Id of this installation at the search engine. It says nothing about the shopper. */
export const getUniqueUserId = madeOnce(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, generateUUID);
