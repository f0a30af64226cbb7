import { ConfigHelper } from '@/config/ConfigHelper';
import { list, model, text } from '@/models/model';
import type { Area } from './Area';

/** A name in one language. */
export class AreaName extends model('AreaName', { key: text(), value: text() }) {}

const inLanguage = (names: AreaName[]): string =>
  (
    names.find(({ key }) => key === ConfigHelper.getLanguage()) ??
    names[ConfigHelper.isEnglishLanguage() ? 1 : 0]
  )?.value ?? '';

/** An area with its region, as the Hybris back end lists all of a country. */
export class RegionAndArea extends model('RegionAndArea', {
  areaCode: text(),
  areaName: list(() => AreaName),
  regionCode: text(),
  regionName: list(() => AreaName),
  rmsStoreCode: text(),
  zone: text(),
}) {
  get toArea(): Area {
    return {
      code: this.areaCode,
      name: inLanguage(this.areaName),
      regionCode: this.regionCode,
      regionName: inLanguage(this.regionName),
      storeCode: this.rmsStoreCode,
      warehouseCode: '',
      zone: this.zone,
    };
  }
}
