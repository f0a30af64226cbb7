import { model, text } from '@/models/model';

/** A Saudi short address in full. If there is none, `messageCode` says why. */
export class NationalAddress extends model('NationalAddress', {
  shortAddress: text(),
  messageCode: text(),
  line1: text(),
  formattedStreetDetails: text(),
  postalCode: text(),
  latitude: text(),
  longitude: text(),
  regionCode: text(),
  areaCode: text(),
}) {}
