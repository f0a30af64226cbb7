import type { Store } from '../catalogue/places';
import type { Language } from '../catalogue/types';

/** A store as both back ends write it. */
export const storeRecord = (store: Store, language: Language) => ({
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
    region: { isocode: store.region },
    area: { code: store.area },
  },
  geoPoint: { latitude: store.latitude, longitude: store.longitude },
  workingHours: store.hours[language],
  isWarehouse: store.isWarehouse,
});
