import { providedLater } from '@/utils/providedLater';
import type { ScreenKey } from './ScreenKey';

/** Fetches the code of a screen that will soon be opened. Filled by the app, whose table names them all. */
export const screenCode = providedLater<(screen: ScreenKey) => Promise<void>>();

/** Without it the screen fetches its code itself. */
export const fetchAhead = (screen: ScreenKey): void => {
  screenCode
    .current()?.(screen)
    .catch(() => {});
};
