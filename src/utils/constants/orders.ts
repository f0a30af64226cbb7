/** Keys of the delivery promise, one for each way an order reaches the shopper. */
export const CNC_KEY = 'CNC';
export const HD_KEY = 'HD';
export const PICKUP_KEY = 'PICKUP';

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
