import { list, model, text } from '@/models/model';

/** A name in one language. */
export class AreaName extends model('AreaName', { key: text(), value: text() }) {}

/** An area with its region, as the Hybris back end lists all of a country. */
export class RegionAndArea extends model('RegionAndArea', {
  areaCode: text(),
  areaName: list(() => AreaName),
  regionCode: text(),
  regionName: list(() => AreaName),
  rmsStoreCode: text(),
  zone: text(),
}) {}
