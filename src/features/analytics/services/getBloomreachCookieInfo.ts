import { madeOnce } from '@/storage/madeOnce';
import { StringUtils } from '@/utils/StringUtils';

/** Under which Bloomreach knows this installation, as its web pages keep it in a cookie: for search and reports. */
export const getBloomreachCookieInfo = madeOnce(
  'BLOOMREACH_VISITOR',
  () => `uid=${StringUtils.iosRandomNumber()}:v=app:ts=${Date.now()}:hc=1`,
);
