import { Logger } from '@/utils/Logger';
import { areTabsShown } from './container';

type Opening = () => Promise<unknown>;

/** What opens once the home page is there: a link, and above it a screen with the app's own news. */
let waitingOpenings: { link?: Opening; screen?: Opening } = {};
let isHomeReady = false;

async function openWaiting(): Promise<void> {
  const { link, screen } = waitingOpenings;
  waitingOpenings = {};
  await link?.().catch((error) => Logger.warn('The link could not be opened', error));
  await screen?.();
}

/** Called by the home page: opens what has waited, and lets everything later open at once. */
export function openWhatWaits(): void {
  isHomeReady = true;
  openWaiting();
}

/** Opens something at once, or when the home page is ready. Of two waiting links only the newer one opens. */
export function openOnceHome(open: Opening, kind: keyof typeof waitingOpenings = 'link'): void {
  waitingOpenings[kind] = open;
  if (isHomeReady && areTabsShown()) openWaiting();
}
