import { providedLater } from '@/utils/providedLater';
import { productDetails } from './routes/sharedRoutes';
import type { ScreenKey } from './ScreenKey';

/** Loads the code of a screen that will soon open. Provided by the app, which has the table of screens. */
export const screenCode = providedLater<(screen: ScreenKey) => Promise<void>>();

const loadCode = async (screen: ScreenKey): Promise<void> => screenCode.current()?.(screen);

/** Starts to load a screen's code. If this never happens, the screen loads it when it opens. */
export const fetchAhead = (screen: ScreenKey): void => {
  loadCode(screen).catch(() => {});
};

/** Screens that shoppers reach from the first page, the likeliest first. */
const NEXT: ScreenKey[] = [
  'SearchScreen',
  'ProductSearchScreen',
  productDetails.shows,
  'BasketScreen',
  'SignInScreen',
  'MyAccountScreen',
];

/** Loads them one by one, so that the page's own pictures are not held up. */
export async function fetchNextScreens(): Promise<void> {
  for (const screen of NEXT) await loadCode(screen).catch(() => {});
}
