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

interface GeocodeResponse {
  data: { results: GeocodeResult[] };
}

/** Asks about a place's name, or about a point written "latitude,longitude". */
export async function getGeocodeGoogleMapsResults(query: string): Promise<GeocodeResponse> {
  const params = {
    address: query,
    language: ConfigHelper.getLanguage(),
    key: ConfigHelper.getGoogleMapsAPIKey(),
  };
  return { data: await outsideClient(BuildConfig.MAPS_BASE_URL).get('/maps/api/geocode/json', params) };
}
