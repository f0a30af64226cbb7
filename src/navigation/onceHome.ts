import { Logger } from '@/utils/Logger';
import { areTabsShown } from './container';

type Opening = () => Promise<unknown>;

/** What opens once the home page is there: a link, and above it a screen with the app's own news. */
let waiting: { link?: Opening; screen?: Opening } = {};
let isHomeReady = false;

async function openWaiting(): Promise<void> {
  const { link, screen } = waiting;
  waiting = {};
  await link?.().catch((error) => Logger.warn('The link could not be opened', error));
  await screen?.();
}

/** The home page lets what waits open from now on. */
export function openWhatWaits(): void {
  isHomeReady = true;
  openWaiting();
}

/** Opens something at once, or when the home page has come. Of two links that wait the newer one opens. */
export function openOnceHome(open: Opening, kind: keyof typeof waiting = 'link'): void {
  waiting[kind] = open;
  if (isHomeReady && areTabsShown()) openWaiting();
}

export const isLinkWaiting = (): boolean => waiting.link !== undefined;
