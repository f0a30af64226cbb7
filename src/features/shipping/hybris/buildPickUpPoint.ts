/** A partner's station, as the partner's list describes it. */
export interface Station {
  /**
   * Becomes storeCode in the request, whereas the request's own id is taken from siteId. Swapping
   * the two would still compile, as both are strings.
   */
  id: string;
  siteId: string;
  stationId: string;
  stationName: string;
  collectionPointId: string;
  lat: number | string;
  lng: number | string;
  addressInfo: string;
  areaName: string;
  city: string;
  distance?: number | string;
  extraInfo?: string;
  avlLimit?: number | string;
  driverName?: string;
}

/**
 * Fields are renamed but not converted: a latitude given as a string stays a string. Missing
 * optional fields become undefined, which JSON leaves out.
 */
export const buildPickUpPoint = (station: Station) => ({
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
