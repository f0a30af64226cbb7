import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { FodelStationDetails } from '../models/FodelStation';
import type { StationSearch } from '../models/StationSearch';

const POINTS = 'api/checkout-operations/collection-points';

const fetchStations = (lat: number | string, long: number | string): Promise<object[]> =>
  BLCheckoutClient.get(
    `${POINTS}/${encodeURIComponent(lat)}/${encodeURIComponent(long)}`,
    { lang: ConfigHelper.getLanguage() },
    {
      apiName: callNames.carts.getCollectionPoints,
      headers: { ...blHeaders.priceContext(), ...blHeaders.context() },
      expects: 'list',
    },
  );

/** Asks the checkout service, which knows the partner. */
export const FodelService = {
  async getFodelStores({ lat, long }: StationSearch): Promise<FodelStationDetails> {
    try {
      const stationsList = await fetchStations(lat, long);
      return ObjectMapper.deserialize(FodelStationDetails, { stationsList });
    } catch (error) {
      Logger.warn('Collection points', { error: 'Error response', reason: messageOf(error) });
      return ObjectMapper.deserialize(FodelStationDetails, { hasFailed: true });
    }
  },
};
