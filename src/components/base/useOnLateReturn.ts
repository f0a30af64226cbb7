import { useOnReturnToApp } from './useOnReturnToApp';

const HOUR = 60 * 60 * 1000;

/** Runs when the shopper comes back after more than an hour. Phones keep the app for days, and its open pages with it. */
export const useOnLateReturn = (run: () => void): void => useOnReturnToApp(run, HOUR);
