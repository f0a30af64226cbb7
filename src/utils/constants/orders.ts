export const IOrderStatusType = {
  NOT_PICKED: 'NOT_PICKED',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
  COLLECTED: 'COLLECTED',
} as const;

export const OrderDetailsConstant = {
  cancel: 'cancel',
  return: 'return',
  /** The back end's own spelling; this reason asks for a note. */
  reasonNotListed: 'ResonNotListed',
} as const;

/** Keys of the delivery promise, one for each way an order reaches the shopper. */
export const CNC_KEY = 'CNC';
export const HD_KEY = 'HD';
export const PICKUP_KEY = 'PICKUP';

/** What the area picker of the product page starts with. */
export const ProductDeliveryEstimateConstant = {
  screenName: 'PDP',
  selectedRegion: 'Cairo',
  value: 'region',
} as const;

/** Origin site of a concept in a delivery-promise request; a concept that is missing here sends its code. */
export const CONCEPT_DATA: Partial<Record<string, string>> = {
  dovrin: 'DOVRIN',
  fennick: 'FENNICK',
  korvi: 'KORVI',
  nuvella: 'NUVELLA',
  ombrin: 'OMBRIN',
  pellan: 'PELLAN',
  razzel: 'RAZZEL',
  tillo: 'TILLO',
  voltari: 'VOLTARI',
  zento: 'ZENTO',
};

/** Codes under which orders carry cash on delivery. */
export const CODVarients = { COD: 'COD', COD_PAYMENT_MODE: 'COD_PAYMENT_MODE' } as const;

/** Header that carries the Broadleaf context on cart calls. */
export const headerRequest = { xQRTContextRequest: 'X-QRT-Context-Request' } as const;

/** Answers of the prompt that asks a shopper to bring the delivery address up to date. */
export const AddressPromptTargets = { homeDelivery: 'Home Delivery' } as const;
export const AddressPromptActions = {
  updateAddress: 'Yes, Update my Address',
  maybeLater: 'Maybe Later',
} as const;
