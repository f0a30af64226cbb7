import { within } from '@/utils/within';

/** Milliseconds for which the products of a listing, once they are there, wait for what only dresses them. */
const PATIENCE = 1500;

/** The name and look of a category, unless they are late. */
export const inTime = <Facts>(facts?: Promise<Facts | undefined>): Promise<Facts | undefined> =>
  facts ? within(PATIENCE, facts).catch(() => undefined) : Promise.resolve(undefined);
