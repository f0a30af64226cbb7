import { singleFlight } from '@/utils/singleFlight';

const PATIENCE = 30_000;

const within = <Result>(limit: number, work: Promise<Result>): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The token refresh did not end')), limit);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
};

/**
 * However many calls find their token expired, it is renewed once, and all of them get the outcome in the
 * order in which they came. A renewal that hangs counts as failed, so no call waits for ever and the next
 * expiry starts a new one.
 */
export const refreshQueue = <Arguments extends unknown[]>(
  renew: (...values: Arguments) => Promise<string>,
): ((...values: Arguments) => Promise<string>) =>
  singleFlight((...values: Arguments) => within(PATIENCE, renew(...values)));
