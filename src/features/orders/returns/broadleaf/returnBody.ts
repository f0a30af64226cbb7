/*
 * Builds the body that asks the returns service to take back the chosen lines of one order. Each
 * line appears twice, in items under its fulfilment item and in itemData under its sku, with the
 * same quantity, reason and note, so a change to one list usually concerns the other. The address
 * is translated by addressOf, and the refund destination becomes the single entry of
 * refundOptions.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { RefundOption } from '../RefundDestination';
import type { ChosenLine } from '../returnSelection';

/**
 * Unlike in a general return request, the refund option, address and email are required here, so
 * the caller must have settled them before.
 */
interface ReturnDetails {
  orderId: string;
  lines: readonly ChosenLine[];
  option: RefundOption;
  address: Address;
  email: string;
}

/** The service has no field for Kuwait's block. */
const streetOf = ({ addressLine2, blockNumber }: Address): string =>
  [blockNumber && `${ConfigHelper.getKuwaitBlockTitle()} ${blockNumber}`, addressLine2]
    .filter(Boolean)
    .join(', ');

/**
 * Block and second address line share one field: block 5 and "Street 12" give the block title,
 * then "5, Street 12". If one of them is missing, the comma goes too.
 */
function addressOf(address: Address, emailAddress: string) {
  const { country } = address;
  // The same number serves as primary and secondary phone. The plus sign is added here, in front
  // of digits that include the country's dialling code.
  const phone = {
    countryCode: country,
    phoneNumber: `+${PhoneNumberUtils.digitsWithIsdCode(address.phoneNumber)}`,
  };
  // When these fields are switched off they are still sent, but empty, even if the address has
  // values for them.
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
export const returnBody = ({ orderId, lines, option, address, email }: ReturnDetails) => ({
  OrderId: orderId,
  isReturn: true,
  items: lines.map(({ item, reason, quantity, note }) => ({
    entryNumber: String(item.entryNumber),
    orderFulfillmentItemId: item.id,
    primaryReturnReason: reason,
    secondaryReturnReason: 'NA',
    returnType: 'REFUND',
    expectedCondition: 'GOOD',
    quantity,
    note: note || null,
  })),
  itemData: lines.map(({ entry, item, quantity, reason, note }) => ({
    entryNumber: String(item.entryNumber),
    sku: entry.sku,
    qty: quantity,
    reason,
    note: note || null,
    accountTransferRequested: false,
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
