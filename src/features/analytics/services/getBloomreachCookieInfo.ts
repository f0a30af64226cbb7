import { madeOnce } from '@/storage/madeOnce';
import { StringUtils } from '@/utils/StringUtils';

/** Bloomreach's id of this installation, in the form of its web cookie. Search and reports send it. */
export const getBloomreachCookieInfo = madeOnce(
  'BLOOMREACH_VISITOR',
  () => `uid=${StringUtils.iosRandomNumber()}:v=app:ts=${Date.now()}:hc=1`,
);
