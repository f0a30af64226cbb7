import { GOLD, GREEN, RED, scene, TEAL, VIOLET } from './pen.mjs';

const gold = { colour: GOLD, soft: '#FBF3DF' };
const red = { colour: RED, soft: '#FCEBEC' };
const green = { colour: GREEN, soft: '#E3F4EA' };
const violet = { colour: VIOLET, soft: '#F5EBFC' };
const teal = { colour: TEAL, soft: '#E5F0F1' };

/** What fills a screen that has nothing to show, or something to ask. */
export const scenes = {
  emptyStateImage: scene(['shopping-bag-open', 'magnifying-glass']),
  emptyState: scene(['package', 'magnifying-glass']),
  emptyStatesConceptImage: scene(['storefront', 'receipt']),
  inStoreErrorImage: scene(['receipt', 'warning'], red),
  storeInfoImage: scene(['storefront', 'coins'], gold),
  inStoreEmpty: scene(['storefront', 'magnifying-glass']),
  inStoreEmptyTL: scene(['storefront', 'magnifying-glass'], violet),
  NoSearchResults: scene(['magnifying-glass', 'question']),
  productNotFound: scene(['package', 'question']),
  productNotFoundRevamp: scene(['package', 'question'], teal),
  noAddresses: scene(['map-trifold', 'house']),
  noLocationAccess: scene(['map-pin', 'prohibit'], red),
  locationIndicator: scene(['map-pin-area', 'truck']),
  storeEmpty: scene(['storefront', 'map-pin']),
  carouselImage: scene(['image', 'star']),
  paymentInProcess: scene(['credit-card', 'hourglass-medium'], green),
  payemntProcessIcon: scene(['credit-card', 'hourglass-medium'], green),
  vector: scene(['truck', 'map-pin'], green),
  entertainerError: scene(['ticket', 'warning'], red),
  walletError: scene(['wallet', 'warning'], red),
  ovantiWalletError: scene(['wallet', 'warning'], red),
  ovantiPayPageError: scene(['wallet', 'plugs'], red),
  emptyTransactions: scene(['receipt', 'coins'], gold),
  ovantiPayEmptyTransactions: scene(['ticket', 'coins'], gold),
  notificationOptinEn: scene(['bell-ringing', 'tag']),
  notificationOptinAr: scene(['bell-ringing', 'tag']),
  notificationDefault_En: scene(['bell', 'chat-circle-dots']),
  notificationDefault_Ar: scene(['bell', 'chat-circle-dots']),
  giftCardImage: scene(['gift', 'heart'], red),
  helpBarcode: scene(['barcode', 'camera']),
  findBarcode: scene(['t-shirt', 'barcode']),
};
