import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { readModel } from '@/models/model';

/** The names that the cart service has for a station's details. */
const NAMES = {
  address_info: 'addressInfo',
  area_name: 'areaName',
  avl_limit: 'avlLimit',
  category: 'category',
  city: 'city',
  cod_support: 'isCodSupport',
  collection_point_id: 'collectionPointId',
  country: 'country',
  country_iso_code: 'countryIsoCode',
  distance: 'distance',
  driver_name: 'driverName',
  extra_info: 'extraInfo',
  lat: 'lat',
  lng: 'lng',
  own_store: 'isOwnStore',
  phone: 'phone',
  proof_of_delivery: 'isProofOfDelivery',
  site_id: 'siteId',
  station_id: 'stationId',
  station_name: 'stationName',
  zip_code: 'zipCode',
} as const;

export const buildStationPayload = (station: FodelStation): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(NAMES).flatMap(([name, field]) =>
      station[field] === undefined || station[field] === '' ? [] : [[name, station[field]]],
    ),
  );

export const readStationPayload = (payload: Record<string, unknown>): FodelStation =>
  readModel(
    FodelStation,
    Object.fromEntries(Object.entries(NAMES).map(([name, field]) => [field, payload[name]])),
  );
