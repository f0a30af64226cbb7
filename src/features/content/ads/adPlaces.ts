import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { observable } from '@/utils/observable';
import { ContentRepository } from '../services/ContentRepository';
import { RetailMediaGlobal } from './RetailMediaAds';

/** Failures count as no advertisements: the page does without. */
async function fetchAds(): Promise<RetailMediaGlobal | null> {
  const name = callNames.amplience.getAmplienceRetailMediaAds;
  try {
    const places = await ContentRepository.getItem(`${ConfigHelper.getSiteId()}-retailmediaads`, name);
    return places ? readModel(RetailMediaGlobal, places) : null;
  } catch (error) {
    Logger.info('Loading the advertisements failed', error);
    return null;
  }
}

const ignoreEarlier = lateResponseGuard();
const places = observable<RetailMediaGlobal | null>(null);
/** The running request, shared by all pages that ask meanwhile. */
let pendingLoad: Promise<void> | undefined;

async function load(): Promise<void> {
  const isCurrent = ignoreEarlier();
  const loadedPlaces = await fetchAds();
  // An answer for a site that the shopper has left meanwhile is dropped.
  if (!isCurrent()) return;
  pendingLoad = undefined;
  places.set(loadedPlaces);
}

/** The places for advertisements, loaded once for the whole app. */
export const adPlaces = {
  get: places.get,
  subscribe: places.subscribe,
  loadOnce(): void {
    if (!places.get()) pendingLoad ??= load();
  },
  /** For another site or language. */
  async reload(): Promise<void> {
    ignoreEarlier();
    pendingLoad = ConfigHelper.showRetailMediaAds() ? load() : undefined;
    await pendingLoad;
  },
};
