import { generateOnce } from '@/storage/generateOnce';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { generateUUID } from '@/utils/generateUUID';

/** Id of this installation at the search engine. It says nothing about the shopper. */
export const getUniqueUserId = generateOnce(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, generateUUID);
