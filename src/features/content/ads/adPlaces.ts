import { AmplienceApiName } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { observable } from '@/utils/observable';
import { ContentRepository } from '../services/ContentRepository';
import { type AdPage, RetailMediaGlobal, type RetailMediaItem } from './RetailMediaAds';

/** Failures count as no advertisements: the page does without. */
async function fetchAds(): Promise<RetailMediaGlobal | null> {
  const name = AmplienceApiName.amplience.getAmplienceRetailMediaAds;
  try {
    const places = await ContentRepository.getItem(`${ConfigHelper.getSiteId()}-retailmediaads`, name);
    return places ? ObjectMapper.deserialize(RetailMediaGlobal, places) : null;
  } catch (error) {
    Logger.info('Loading the advertisements failed', error);
    return null;
  }
}

const ignoreEarlier = lateResponseGuard();
let places: RetailMediaGlobal | null = null;
const adsByPage = observable<Partial<Record<AdPage, RetailMediaItem[]>>>({});
const NONE: RetailMediaItem[] = [];
/** The running request, shared by all pages that ask meanwhile. */
let pendingLoad: Promise<void> | undefined;

async function load(): Promise<void> {
  const isCurrent = ignoreEarlier();
  const loadedPlaces = await fetchAds();
  // An answer for a site that the shopper has left meanwhile is dropped.
  if (!isCurrent()) return;
  pendingLoad = undefined;
  places = loadedPlaces;
  adsByPage.set({});
}

/** The places for advertisements, loaded once for the whole app. */
export const adPlaces = {
  loadOnce(): void {
    if (!places) pendingLoad ??= load();
  },
  /** For another site or language. */
  async reload(): Promise<void> {
    ignoreEarlier();
    places = null;
    pendingLoad = ConfigHelper.showRetailMediaAds() ? load() : undefined;
    await pendingLoad;
  },
  /** Called for every load, whoever asked for it. */
  subscribe: adsByPage.subscribe,
  /** Gives the same array until the places are loaded again, as `useSyncExternalStore` demands. */
  adsOf(page: AdPage): readonly RetailMediaItem[] {
    if (!places) return NONE;
    const ads = adsByPage.get();
    ads[page] ??= places[page].ads.filter(
      ({ enabled, adUnitId, adSize }) => enabled && adUnitId.trim() !== '' && /^\d+x\d+$/.test(adSize),
    );
    return ads[page];
  },
};
