import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';

interface Place {
  code: string;
  name: string;
  regionCode: string;
  storeCode: string;
}

/** An address that consists of its area only. */
export const createAreaAddress = ({ code, name, regionCode, storeCode }: Place): Address | undefined =>
  code
    ? ObjectMapper.deserialize(Address, {
        regionAreaCode: code,
        regionAreaName: name,
        regionCode,
        rmsStoreCode: storeCode,
      })
    : undefined;
