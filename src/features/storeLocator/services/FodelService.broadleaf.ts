import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import type { Position } from '@/platform/PositionTypes';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { readEach } from '@/utils/readEach';
import { FodelStation } from '../models/FodelStation';
import type { PointPartner } from '../screens/collectionPointParams';

/** Asks the checkout service, which knows the partner. */
export const FodelService = {
  /** Resolves to nothing when the search failed, so that there may still be some. */
  async findStations(
    { latitude, longitude }: Position,
    _partner?: PointPartner,
  ): Promise<FodelStation[] | undefined> {
    try {
      const stations = await BLCheckoutClient.get<object[]>(
        `api/checkout-operations/collection-points/${latitude}/${longitude}`,
        { lang: ConfigHelper.getLanguage() },
        {
          apiName: callNames.carts.getCollectionPoints,
          headers: { ...blHeaders.priceContext(), ...blHeaders.context() },
          expects: 'list',
        },
      );
      return readEach(stations, (json) => readModel(FodelStation, json));
    } catch (error) {
      Logger.warn('Collection points', { error: 'Error response', reason: messageOf(error) });
      return undefined;
    }
  },
};
