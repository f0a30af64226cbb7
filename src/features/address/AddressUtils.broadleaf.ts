import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';
import { Images } from '@/theme/images/Images';
import { areaNameOf, joined, readable, regionNameOf } from './addressText';
import { pickUpAddresses } from './broadleaf/pickUpAddresses';
import { placeholderAddress } from './broadleaf/placeholderAddress';
import { storeAreaDetails } from './broadleaf/storeAreaDetails';
import { transformAddressToBLAddress } from './broadleaf/transformAddressToBLAddress';
import { findArea } from './services/regionPlaces';
import { sharedAddressUtils } from './sharedAddressUtils';

interface FulfillmentGroup {
  address?: Partial<
    Record<'addressLine1' | 'addressLine2' | 'city' | 'stateProvinceRegion' | 'country', string>
  >;
}

function inOneText(address: Address, beforeArea: string): string {
  const { addressLine1, blockNumber, addressLine2, addressLine3, landmark, country } = address;
  const street = joined([addressLine1, blockNumber, addressLine2].map(readable), ',');
  const place = joined(
    [areaNameOf(address), regionNameOf(address), country && ConfigHelper.countryDisplayName()],
    ', ',
  );
  return joined([joined([street, readable(addressLine3 || landmark)], ', '), place], beforeArea);
}

/** Texts and conversions of addresses, as the Broadleaf services want them. */
export const AddressUtils = {
  ...sharedAddressUtils,
  ...pickUpAddresses,
  transformAddressToBLAddress,
  dummyAddressForDeliveryModeChange: placeholderAddress,
  storeAreaDetails,

  formattedAddressToDisplay: (address: Address): string => inOneText(address, ',\n'),
  formattedAddressToDisplayForPayment: (address: Address): string => inOneText(address, ','),
  /** For reports of what was sent where. */
  fulfillmentGroupAddressToString: ({ address }: FulfillmentGroup): string =>
    joined(
      [
        address?.addressLine1,
        address?.addressLine2,
        address?.city,
        address?.stateProvinceRegion,
        address?.country,
      ],
      ', ',
    ),
  sortDefaultAddress: (addresses: Address[]): Address[] =>
    addresses.sort((one, other) => Number(other.isDefaultAddress) - Number(one.isDefaultAddress)),
  wareHouseCodeForSavedAddress: async ({ region }: { region: string }, areaCode: string): Promise<string> =>
    (await findArea(areaCode, region))?.warehouseCode ?? '',
  getToolTipImage: () => Images.maps_bg,
};
