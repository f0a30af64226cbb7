import { isPlace } from '@/utils/distance';
import { GeoPoint } from './GeoPoint';
import { any, flag, model, number, one, text } from './model';
import { Region } from './Region';

class StoreArea extends model('StoreArea', { code: text(), name: text() }) {}

/** Address of a store. Some services write its place as texts only. */
class StoreAddress extends model('StoreAddress', {
  id: text(),
  formattedAddress: text(),
  addressLine1: text(),
  addressLine2: text(),
  town: text().or('city'),
  postalCode: text(),
  /** The region's name, as Broadleaf writes it. */
  stateProvinceRegion: text(),
  latitude: any<number | string | undefined>(),
  longitude: any<number | string | undefined>(),
  region: one(() => Region),
  area: one(() => StoreArea),
}) {
  get formattedAddress(): string {
    return super.formattedAddress || this.addressLine1;
  }
}

/** A store, or another of the shop's own points where orders are collected. */
export class StoreModel extends model('StoreModel', {
  id: text(),
  storeCode: text(),
  /** The back end's id for choosing the store. */
  name: text(),
  /** The id by which the app's screens tell stores apart. */
  rmsStoreCode: text(),
  locationNumber: text(),
  areaCode: text(),
  displayName: text(),
  address: one(() => StoreAddress),
  geoPoint: one(() => GeoPoint),
  workingHours: text(),
  /** Directions to the counter for large items. */
  pickupDirections: text(),
  isWarehouse: flag(),
  isDefault: flag(),
  /** The number on card and marker, from 1. */
  index: number(-1),
  isSelected: flag(),
  /** Distance from the shopper in kilometres. */
  distance: any<number | undefined>(),
}) {
  /** Position of the store. Broadleaf may write it into the address only. */
  get geoPoint(): GeoPoint {
    const { latitude, longitude } = this.address;
    return isPlace(super.geoPoint)
      ? super.geoPoint
      : new GeoPoint({ latitude: Number(latitude) || 0, longitude: Number(longitude) || 0 });
  }
  get rmsStoreCode(): string {
    return super.rmsStoreCode || this.locationNumber || this.id;
  }
  get areaCode(): string {
    return super.areaCode || this.address.area.code;
  }
  get toDropdownOption() {
    return { value: this.rmsStoreCode, label: this.displayName };
  }
}
