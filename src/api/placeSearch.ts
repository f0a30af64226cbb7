import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import type { GeocodeResult } from './geocoding';
import { outsideClient } from './outsideClient';

const PATH = '/maps/api/place';

export interface PlaceSuggestion {
  description: string;
  place_id: string;
}

/** Details of a chosen place. */
export type PlaceDetail = Pick<GeocodeResult, 'formatted_address' | 'place_id' | 'geometry'>;

async function callMaps<Answer extends { status: string }>(call: string, query: object): Promise<Answer> {
  const params = {
    ...query,
    language: ConfigHelper.getLanguage(),
    key: ConfigHelper.getGoogleMapsAPIKey(),
  };
  const url = `${PATH}/${call}/json`;
  const answer = await outsideClient(BuildConfig.MAPS_BASE_URL).get<Answer>(url, params);
  if (!['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(answer.status)) {
    throw new Error(`The map's search answered ${answer.status}`);
  }
  return answer;
}

/** Places in the shopper's country whose names begin with the typed text. */
export async function suggestPlaces(input: string): Promise<PlaceSuggestion[]> {
  const components = `country:${ConfigHelper.getCountryCode().toLowerCase()}`;
  const { predictions = [] } = await callMaps<{ status: string; predictions?: PlaceSuggestion[] }>(
    'autocomplete',
    { input, components },
  );
  return predictions;
}

export const loadPlaceDetails = async (place_id: string): Promise<PlaceDetail | undefined> =>
  (await callMaps<{ status: string; result?: PlaceDetail }>('details', { place_id })).result;
