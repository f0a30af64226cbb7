import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import { outsideClient } from './outsideClient';

interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

export interface GeocodeResult {
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
  formatted_address: string;
  place_id: string;
}

/** A call of the map service, answered in the shopper's language. */
export const askMaps = <Answer>(path: string, query: object): Promise<Answer> =>
  outsideClient(BuildConfig.MAPS_BASE_URL).get(`/maps/api/${path}/json`, {
    ...query,
    language: ConfigHelper.getLanguage(),
    key: ConfigHelper.getGoogleMapsAPIKey(),
  });

/** Asks about a place's name, or about a point written "latitude,longitude". */
export const geocode = async (address: string): Promise<GeocodeResult[]> =>
  (await askMaps<{ results: GeocodeResult[] }>('geocode', { address })).results;
