import type { FodelStationDetails } from '../models/FodelStation';
import type { StationSearch } from '../models/StationSearch';
import { FodelServiceGateway } from './FodelServiceGateway';

/** Finds collection points around a place. Never rejects: the result says when the search failed. */
export const FodelService = {
  getFodelStoresForDetails: (search: StationSearch): Promise<FodelStationDetails> =>
    FodelServiceGateway.getFodelStores(search),
};
