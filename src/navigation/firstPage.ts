import { pause } from '@/platform/pause';

/** Milliseconds after which waiting ends, even if no page has appeared. */
const TIMEOUT_MS = 3000;

let markShown = () => {};
const pageShown = new Promise<void>((resolve) => {
  markShown = resolve;
});

/** The shop's first page. Less urgent work waits for it. */
export const firstPage = {
  markShown: (): void => markShown(),
  whenShown: (): Promise<void> => Promise.race([pageShown, pause(TIMEOUT_MS)]),
};
