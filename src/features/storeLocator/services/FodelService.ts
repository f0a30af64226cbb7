import type { FodelStationDetails } from '../models/FodelStation';
import type { StationSearch } from '../models/StationSearch';
import { FodelServiceGateway } from './FodelServiceGateway';

/** Collection points around a place. A search never rejects: it tells when nobody answered. */
export const FodelService = {
  getFodelStoresForDetails: (search: StationSearch): Promise<FodelStationDetails> =>
    FodelServiceGateway.getFodelStores(search),
};
