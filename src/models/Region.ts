import { model, text } from './model';

/** An emirate, state or province. */
export class Region extends model('Region', {
  countryIsoCode: text().key('countryIso'),
  isoCode: text().key('isocode'),
  shortIsoCode: text().key('isocodeShort').or('isoShortCode'),
  name: text(),
  warehouseCode: text(),
}) {
  get toDropdownOption() {
    return { value: this.isoCode, label: this.name, countryIsoCode: this.countryIsoCode };
  }
}

/** An area inside a region. Broadleaf names it by its ISO code. */
export class RegionArea extends model('RegionArea', {
  longitude: text(),
  latitude: text(),
  code: text().or('isocode'),
  name: text(),
  rmsStoreCode: text(),
  isoShortCode: text().or('isocodeShort'),
  warehouseCode: text(),
  /** Hybris tells it elsewhere. */
  deliveryZone: text(),
}) {}
