import { generateOnce } from '@/storage/generateOnce';

/** Bloomreach's id of this installation, in the form of its web cookie. Search and reports send it. */
export const getBloomreachCookieInfo = generateOnce(
  'BLOOMREACH_VISITOR',
  () => `uid=${Math.floor(Math.random() * 1e13)}:v=app:ts=${Date.now()}:hc=1`,
);
