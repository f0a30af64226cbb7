import { isHybris } from '@/root';
import { flag, model, one, text } from './model';

const SHORT_ISO_CODE = isHybris ? 'isocodeShort' : 'isoShortCode';

/** An emirate, state or province. */
export class Region extends model('Region', {
  countryIsoCode: text().key('countryIso'),
  isoCode: text().key('isocode'),
  shortIsoCode: text().key(SHORT_ISO_CODE),
  name: text().withSetter(),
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
  code: text().key(isHybris ? 'code' : 'isocode'),
  name: text(),
  active: flag(),
  region: one(() => Region)
    .key('emirate')
    .orNothing(),
  rmsStoreCode: text(),
  isoShortCode: text().key(SHORT_ISO_CODE),
  warehouseCode: text(),
  deliveryZone: text(),
}) {
  get toDropdownOption() {
    const { name: label, code: value, rmsStoreCode, isoShortCode } = this;
    return { label, value, rmsStoreCode, isoShortCode };
  }
}
