import { generateOnce } from '@/storage/generateOnce';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { generateUUID } from '@/utils/generateUUID';

/** Id of this installation at the recommendation engines. */
export const getEngineUserId = generateOnce('RECOMMENDATION_USER_ID', generateUUID);

/** Id of this installation at the search engine. It says nothing about the shopper. */
export const getUniqueUserId = generateOnce(LocalStorageKeys.ALGOLIA_UNIQUE_USER_ID, generateUUID);

/** Bloomreach's id of this installation, in the form of its web cookie. Search and reports send it. */
export const getBloomreachCookieInfo = generateOnce(
  'BLOOMREACH_VISITOR',
  () => `uid=${Math.floor(Math.random() * 1e13)}:v=app:ts=${Date.now()}:hc=1`,
);
