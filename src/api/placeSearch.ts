/*
 * Asks the map service for place suggestions while the shopper types, and then for the details of
 * the chosen one. Both go through callMaps, which turns an unusable status into an error.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { askMaps, type GeocodeResult } from './geocoding';

export interface PlaceSuggestion {
  description: string;
  place_id: string;
}

/** Details of a chosen place. */
export type PlaceDetail = Pick<GeocodeResult, 'formatted_address' | 'place_id' | 'geometry'>;

async function callMaps<Answer extends { status: string }>(call: string, query: object): Promise<Answer> {
  const answer = await askMaps<Answer>(`place/${call}`, query);
  // Finding nothing is a valid answer: suggestPlaces then gives an empty list if there are no
  // predictions, and loadPlaceDetails gives undefined if there is no result. Any other status
  // throws.
  if (!['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(answer.status)) {
    throw new Error(`The map's search answered ${answer.status}`);
  }
  return answer;
}

/** Places in the shopper's country whose names begin with the typed text. */
export async function suggestPlaces(input: string): Promise<PlaceSuggestion[]> {
  const components = `country:${ConfigHelper.getCountryCode()}`;
  const { predictions = [] } = await callMaps<{ status: string; predictions?: PlaceSuggestion[] }>(
    'autocomplete',
    { input, components },
  );
  return predictions;
}

export const loadPlaceDetails = async (place_id: string): Promise<PlaceDetail | undefined> =>
  (await callMaps<{ status: string; result?: PlaceDetail }>('details', { place_id })).result;
