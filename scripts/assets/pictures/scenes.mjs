/*
 * Composes each picture from icon names: the first becomes the large object, the second a small
 * decoration at its upper right. `scene` has places for two decorations, so a list may hold at
 * most three names. All pictures are drawn when the module loads.
 */
import { GOLD, RED, scene } from './pen.mjs';

/**
 * Passing a colour also fixes it: scenes without one are marked to take the shop's colour.
 */
const gold = { colour: GOLD, soft: '#FBF3DF' };
const red = { colour: RED, soft: '#FCEBEC' };

/** Pictures for screens that are empty, or ask a question. */
export const scenes = {
  emptyState: scene(['package', 'magnifying-glass']),
  emptyStatesConceptImage: scene(['storefront', 'receipt']),
  storeInfoImage: scene(['storefront', 'coins'], gold),
  inStoreEmpty: scene(['storefront', 'magnifying-glass']),
  NoSearchResults: scene(['magnifying-glass', 'question']),
  productNotFound: scene(['package', 'question']),
  noAddresses: scene(['map-trifold', 'house']),
  noLocationAccess: scene(['map-pin', 'prohibit'], red),
  entertainerError: scene(['ticket', 'warning'], red),
  ovantiPayPageError: scene(['wallet', 'plugs'], red),
  ovantiPayEmptyTransactions: scene(['ticket', 'coins'], gold),
  notificationOptinEn: scene(['bell-ringing', 'tag']),
  notificationOptinAr: scene(['bell-ringing', 'tag']),
  notificationDefault_En: scene(['bell', 'chat-circle-dots']),
  helpBarcode: scene(['barcode', 'camera']),
  findBarcode: scene(['t-shirt', 'barcode']),
};
