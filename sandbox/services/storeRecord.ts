import { findArea, regions, type Store } from '../catalogue/places';
import type { Language } from '../catalogue/types';

const GATE = {
  en: 'Gate 2, customer collection desk',
  ar: 'البوابة 2، مكتب استلام العملاء',
};

/** A store as both back ends write it. */
export function storeRecord(store: Store, language: Language) {
  const { latitude, longitude } = store;
  const town = findArea(store.area)?.name[language] ?? '';
  const region = regions.find(({ code }) => code === store.region)?.name[language] ?? '';
  return {
    id: store.code,
    name: store.code,
    displayName: store.name[language],
    rmsStoreCode: store.storeCode,
    locationNumber: store.locationNumber,
    address: {
      id: store.code,
      formattedAddress: store.address[language],
      addressLine1: store.address[language],
      country: { isocode: store.country.toUpperCase() },
      region: { isocode: store.region, name: region },
      area: { code: store.area, name: town },
      town,
      stateProvinceRegion: region,
      latitude,
      longitude,
    },
    geoPoint: { latitude, longitude },
    workingHours: store.hours[language],
    pickupDirections: store.isWarehouse ? GATE[language] : '',
    isWarehouse: store.isWarehouse,
  };
}
