/*
 * Renames the fields of a store locator station for the request, with the same keys as
 * buildPickUpPoint: siteId becomes id, and id becomes storeCode.
 */
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';

export const buildStationPayload = (station: FodelStation) => ({
  id: station.siteId,
  name: station.stationName,
  latitude: station.lat,
  longitude: station.lng,
  addressInfo: station.addressInfo,
  stationId: station.stationId,
  distance: station.distance,
  collectionPointId: station.collectionPointId,
  extraInfo: station.extraInfo,
  avl_limit: station.avlLimit,
  area: station.areaName,
  driverName: station.driverName,
  serviceProvider: 'FODEL',
  region: station.city,
  storeCode: station.id,
});
