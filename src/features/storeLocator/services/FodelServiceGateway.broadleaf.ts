import { BLService } from '@/api/broadleaf/BLService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { FodelStationDetails } from '../models/FodelStation';
import type { StationSearch } from '../models/StationSearch';

/** Asks the checkout service, which knows the partner. */
export const FodelServiceGateway = {
  async getFodelStores({ lat, long }: StationSearch): Promise<FodelStationDetails> {
    try {
      const stationsList = await BLService.instance.getFodelStationsAPI({ lat, long });
      return ObjectMapper.deserialize(FodelStationDetails, { stationsList });
    } catch (error) {
      Logger.warn('Collection points', { error: 'Error response', reason: messageOf(error) });
      return ObjectMapper.deserialize(FodelStationDetails, { hasFailed: true });
    }
  },
};
