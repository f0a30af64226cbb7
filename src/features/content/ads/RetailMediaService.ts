import { AmplienceApiName } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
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
const listeners = new Set<() => void>();
let retailMediaAdInfo: RetailMediaGlobal | null = null;
let adsByPage: Partial<Record<AdPage, RetailMediaItem[]>> = {};
const NONE: RetailMediaItem[] = [];
/** The running request, shared by all places that ask meanwhile. */
let pendingLoad: Promise<void> | undefined;

async function load(): Promise<void> {
  const isCurrent = ignoreEarlier();
  const adPlaces = await fetchAds();
  // An answer for a site that the shopper has left meanwhile is dropped.
  if (!isCurrent()) return;
  pendingLoad = undefined;
  retailMediaAdInfo = adPlaces;
  adsByPage = {};
  for (const listener of listeners) listener();
}

/** Gives the same array until the places are loaded again, as `useSyncExternalStore` demands. */
function adsOf(page: AdPage): readonly RetailMediaItem[] {
  if (!retailMediaAdInfo) return NONE;
  adsByPage[page] ??= retailMediaAdInfo[page].ads.filter(
    ({ enabled, adUnitId, adSize }) => enabled && adUnitId.trim() !== '' && /^\d+x\d+$/.test(adSize),
  );
  return adsByPage[page];
}

/** The places for advertisements, loaded once for the whole app. */
export const RetailMediaAdUtils = {
  loadRetailMediaAdInfo(): Promise<void> {
    pendingLoad ??= load();
    return pendingLoad;
  },
  getRetailMediaAdInfo: (): RetailMediaGlobal | null => retailMediaAdInfo,
  clearRetailMediaAdInfo(): void {
    ignoreEarlier();
    pendingLoad = undefined;
    retailMediaAdInfo = null;
  },
  /** Called for every load, whoever asked for it. */
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  adsOf,
};
