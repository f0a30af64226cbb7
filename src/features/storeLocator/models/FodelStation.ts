import { any, flag, model, text } from '@/models/model';
import type { Position } from '@/platform/PositionTypes';

const coordinate = () => any<number | string>(() => 0);

/** A shop of the collection partner that hands out orders. */
export class FodelStation extends model('FodelStation', {
  id: any<string | number>(() => ''),
  siteId: any<string | number>(() => ''),
  stationId: any<string | number>(() => '').or('collectionPointId'),
  collectionPointId: any<string | number>(() => '').or('stationId'),
  stationName: text(),
  addressInfo: text(),
  /** Opening hours. */
  extraInfo: text(),
  areaName: text(),
  city: text(),
  country: text(),
  countryIsoCode: text(),
  zipCode: text(),
  phone: text(),
  lat: coordinate(),
  lng: coordinate(),
  distance: any<number | undefined>(),
  avlLimit: any(),
  category: any(),
  driverName: any(),
  /** Whether it takes cash. Carts don't say. */
  isCodSupport: flag().orNothing(),
  isOwnStore: flag(),
  isProofOfDelivery: flag(),
}) {
  get geoPoint(): Position {
    return { latitude: Number(this.lat), longitude: Number(this.lng) };
  }
  // As stores name them.
  get displayName(): string {
    return this.stationName;
  }
  get address() {
    return { formattedAddress: this.addressInfo };
  }
  get workingHours(): string {
    return this.extraInfo;
  }
}
