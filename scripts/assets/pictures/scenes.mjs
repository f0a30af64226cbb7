import { GOLD, GREEN, RED, scene } from './pen.mjs';

const gold = { colour: GOLD, soft: '#FBF3DF' };
const red = { colour: RED, soft: '#FCEBEC' };
const green = { colour: GREEN, soft: '#E3F4EA' };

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
  paymentInProcess: scene(['credit-card', 'hourglass-medium'], green),
  vector: scene(['truck', 'map-pin'], green),
  entertainerError: scene(['ticket', 'warning'], red),
  ovantiPayPageError: scene(['wallet', 'plugs'], red),
  ovantiPayEmptyTransactions: scene(['ticket', 'coins'], gold),
  notificationOptinEn: scene(['bell-ringing', 'tag']),
  notificationOptinAr: scene(['bell-ringing', 'tag']),
  notificationDefault_En: scene(['bell', 'chat-circle-dots']),
  giftCardImage: scene(['gift', 'heart'], red),
  helpBarcode: scene(['barcode', 'camera']),
  findBarcode: scene(['t-shirt', 'barcode']),
};
