import type { CountryCode } from '../catalogue/concepts';
import { countries } from '../catalogue/countries';
import { type CollectionPoint, collectionPoints, findArea } from '../catalogue/places';
import type { Language } from '../catalogue/types';

/** Largest distance of a collection point, in kilometres. */
const REACH = 60;

const far = (point: CollectionPoint, latitude: number, longitude: number): number =>
  Math.hypot(
    point.latitude - latitude,
    (point.longitude - longitude) * Math.cos((latitude * Math.PI) / 180),
  ) * 111.2;

/** A collection point as the partner writes it. */
export function stationRecord(point: CollectionPoint, language: Language, distance: number) {
  const area = findArea(point.area);
  return {
    id: `P${point.id}`,
    siteId: `S${point.id}`,
    stationId: point.id,
    collectionPointId: point.id,
    stationName: point.name[language],
    addressInfo: point.address[language],
    extraInfo: point.hours[language],
    areaName: area?.name[language] ?? '',
    city: area?.name[language] ?? '',
    country: countries[point.country].name[language],
    countryIsoCode: point.country.toUpperCase(),
    zipCode: point.area,
    phone: `800${point.id}`,
    lat: point.latitude,
    lng: point.longitude,
    distance: Math.round(distance * 100) / 100,
    avlLimit: 20,
    category: 'PARTNER',
    driverName: '',
    isCodSupport: point.cashOnDelivery,
    isOwnStore: false,
    isProofOfDelivery: true,
  };
}

interface StationQuery {
  latitude: number;
  longitude: number;
  language: Language;
  country?: CountryCode;
  /** Only where cash is taken. */
  isCash?: boolean;
}

/** The points around a place, nearest first. */
export const stationsAround = ({ latitude, longitude, language, country, isCash }: StationQuery) =>
  collectionPoints
    .filter((point) => (!country || point.country === country) && (!isCash || point.cashOnDelivery))
    .map((point) => [far(point, latitude, longitude), point] as const)
    .filter(([distance]) => distance < REACH)
    .sort(([one], [other]) => one - other)
    .map(([distance, point]) => stationRecord(point, language, distance));
