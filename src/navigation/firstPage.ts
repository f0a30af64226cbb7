import { pause } from '@/platform/pause';

/** Milliseconds after which waiting ends, even if no page has appeared. */
const TIMEOUT_MS = 3000;

let tell = () => {};
const standing = new Promise<void>((resolve) => {
  tell = resolve;
});

/** The shop's first page. Less urgent work waits for it. */
export const firstPage = {
  stands: (): void => tell(),
  whenStanding: (): Promise<void> => Promise.race([standing, pause(TIMEOUT_MS)]),
};
