import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { RefundOption } from '../RefundDestination';

interface Item {
  entryNumber: string;
  fulfillmentItemId: string;
  sku: string;
  qty: number;
  reason: string;
  note: string | null;
  accountTransferRequested?: boolean;
}

interface ReturnDetails {
  orderId: string;
  items: Item[];
  option: RefundOption;
  address: Address;
  email: string;
}

/** The service has no field for Kuwait's block. */
const streetOf = ({ addressLine2, blockNumber }: Address): string =>
  [blockNumber && `${ConfigHelper.getKuwaitBlockTitle()} ${blockNumber}`, addressLine2]
    .filter(Boolean)
    .join(', ');

function addressOf(address: Address, emailAddress: string) {
  const { country, isdCode } = { country: address.country, isdCode: LocaleService.current().isdCode };
  const national = PhoneNumberUtils.removeIsdCodeFrom(address.phoneNumber, isdCode);
  const phone = { countryCode: country, phoneNumber: `${isdCode}${national}` };
  const hasNationalFields = ConfigHelper.isSNAFieldsEnabled();
  return {
    firstName: address.firstName,
    fullName: address.fullName,
    emailAddress,
    companyName: 'QRT',
    addressLine1: address.addressLine1,
    addressLine2: streetOf(address),
    addressType: '',
    shortNationalAddress: hasNationalFields ? address.shortNationalAddress : '',
    postalCodeCustom: hasNationalFields ? address.postalCodeCustom : '',
    // The service that fetches returns reads these two the other way round.
    city: address.stateProvinceRegion,
    stateProvinceRegion: address.city,
    country,
    postalCode: address.postalCode,
    regionAreaCode: address.regionAreaCode,
    phonePrimary: phone,
    phoneSecondary: { ...phone, extension: '' },
    phoneFax: { countryCode: country, phoneNumber: '', extension: '' },
    isDefault: true,
    isActive: true,
  };
}

/** Body of a request to the returns service. */
export const returnBody = ({ orderId, items, option, address, email }: ReturnDetails) => ({
  OrderId: orderId,
  isReturn: true,
  items: items.map(({ entryNumber, fulfillmentItemId, reason, qty, note }) => ({
    entryNumber,
    orderFulfillmentItemId: fulfillmentItemId,
    primaryReturnReason: reason,
    secondaryReturnReason: 'NA',
    returnType: 'REFUND',
    expectedCondition: 'GOOD',
    quantity: qty,
    note,
  })),
  itemData: items.map(({ entryNumber, sku, qty, reason, note, accountTransferRequested }) => ({
    entryNumber,
    sku,
    qty,
    reason,
    note,
    accountTransferRequested,
  })),
  refundOptions: [
    {
      deliveryCost: option.deliveryCost,
      totalLoyaltyRefundAmount: option.loyaltyRefundAmount,
      mode: option.mode,
    },
  ],
  address: addressOf(address, email),
});
