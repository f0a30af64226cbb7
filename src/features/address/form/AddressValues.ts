import type { Profile } from '@/features/account/models/Profile';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { isHybris } from '@/root';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { areaNameOf, BETWEEN_BLOCKS, decodeSlashes, regionNameOf } from '../book/addressText';
import type { Area } from '../models/Area';
import { hasBlocks } from './hasBlocks';
import { landmarkKey, landmarkOf } from './landmark';

/** Values of the form. Region and area are codes; `ChosenPlace` has their names. */
export interface AddressValues {
  fullName: string;
  email: string;
  /** Saudi Arabia only: a short national address, or the full one. */
  addressWay: '' | 'nationalAddress' | 'shippingAddress';
  /** The number without its dialling code. */
  cellphone: string;
  shortNationalAddress: string;
  region: string;
  regionArea: string;
  addressLine1: string;
  addressLine2: string;
  /** Kuwait's block. */
  addressLine3: string;
  /** A Makani number, a postal code, a PACI number or a text, by country. */
  landmarkAddressField: string;
  postalCode: string;
  addressType: string;
  defaultAddress: boolean;
  latitude: string;
}

export type ContactValues = Pick<AddressValues, 'fullName' | 'email' | 'cellphone'>;

/** The region may be known without an area in it. */
export type ChosenPlace = Partial<Area>;

export interface Pin {
  latitude: number;
  longitude: number;
  formattedAddress: string;
  /** Code of its area; missing while the shop doesn't know it. */
  area?: string;
}

/** Hybris keeps street and block of Kuwait in one line. */
function linesOf({ addressLine2, blockNumber }: Address): [street: string, block: string] {
  const street = decodeSlashes(addressLine2);
  if (!isHybris || !hasBlocks()) return [street, blockNumber];
  const [streetPart, blockPart = ''] = street.split(BETWEEN_BLOCKS);
  return [streetPart.trim(), blockPart.trim()];
}

const EMPTY = readModel(Address, {});

/** A new address begins with the shopper as its recipient. */
export const createAddressFor = ({ name, mobileNumber }: Profile): Address =>
  readModel(Address, { firstName: name, phoneNumber: mobileNumber });

/** The kind of a saved address; empty for a new one. */
function wayOf({ id, addressLine1, shortNationalAddress }: Address): AddressValues['addressWay'] {
  if (shortNationalAddress) return 'nationalAddress';
  return id || addressLine1 ? 'shippingAddress' : '';
}

/** Without a street, the place is only that of the shopper's deliveries, which may change. */
export const hasStreet = (address: Pick<AddressValues, 'addressLine1' | 'shortNationalAddress'>): boolean =>
  Boolean(address.addressLine1 || address.shortNationalAddress);

export function valuesOf(address: Address = EMPTY): AddressValues {
  const { isdCode, phoneNumberLength } = LocaleService.current();
  const [addressLine2, addressLine3] = linesOf(address);
  const { phoneNumber } = address;
  // Leaves out numbers from abroad. The field would cut them to this country's length.
  const number = PhoneNumberUtils.foreignIsdCodeOf(phoneNumber)
    ? ''
    : PhoneNumberUtils.removeIsdCodeFrom(phoneNumber, isdCode);
  return {
    fullName: address.firstName,
    email: address.emailAddress,
    addressWay: wayOf(address),
    cellphone: number.slice(-phoneNumberLength),
    shortNationalAddress: address.shortNationalAddress,
    region: address.regionCode,
    regionArea: address.regionAreaCode,
    addressLine1: decodeSlashes(address.addressLine1),
    addressLine2,
    addressLine3,
    landmarkAddressField: landmarkOf(address),
    postalCode: address.postalCode,
    addressType: address.addressType || 'Home',
    defaultAddress: address.isDefaultAddress,
    latitude: String(pinOf(address)?.latitude ?? ''),
  };
}

export function placeOf(address: Address | undefined): ChosenPlace {
  if (!address?.regionCode) return {};
  const region = { regionCode: address.regionCode, regionName: regionNameOf(address) };
  if (!address.regionAreaCode) return region;
  return {
    ...region,
    code: address.regionAreaCode,
    name: areaNameOf(address),
    storeCode: address.rmsStoreCode,
    zone: address.deliveryZone,
    shortCode: address.isoShortCode,
  };
}

export function pinOf(address: Address | undefined): Pin | undefined {
  const [latitude, longitude] = [Number(address?.latitude), Number(address?.longitude)];
  if (!address || !latitude || !longitude) return undefined;
  return { latitude, longitude, formattedAddress: address.formattedAddress, area: address.regionAreaCode };
}

/** Writes the typed values into the former address. */
export function addressFrom(
  values: AddressValues,
  { code = '', name = '', regionCode = '', regionName = '', ...area }: ChosenPlace,
  pin: Pin | undefined,
  previousAddress: Address = EMPTY,
): Address {
  const { fullName, email, cellphone, addressLine2, addressLine3, ...otherValues } = values;
  const inOneLine = isHybris && hasBlocks() && addressLine3 !== '';
  const changes = {
    firstName: fullName.trim(),
    emailAddress: email.trim(),
    phoneNumber: cellphone,
    addressLine1: otherValues.addressLine1.trim(),
    addressLine2: inOneLine ? `${addressLine2}${BETWEEN_BLOCKS}${addressLine3}` : addressLine2.trim(),
    blockNumber: isHybris ? '' : addressLine3,
    [landmarkKey()]: otherValues.landmarkAddressField.trim(),
    postalCode: otherValues.postalCode,
    shortNationalAddress:
      otherValues.addressWay === 'shippingAddress' ? '' : otherValues.shortNationalAddress,
    addressType: otherValues.addressType,
    regionCode,
    regionName,
    stateProvinceRegion: regionName,
    region: { isocode: regionCode, name: regionName },
    regionAreaCode: code,
    regionAreaName: name,
    area: { code, name },
    city: name,
    isoShortCode: area.shortCode ?? '',
    rmsStoreCode: area.storeCode ?? '',
    deliveryZone: area.zone ?? '',
    country: LocaleService.current().countryCode,
    latitude: pin ? String(pin.latitude) : '',
    longitude: pin ? String(pin.longitude) : '',
    formattedAddress: pin?.formattedAddress ?? '',
    defaultAddress: otherValues.defaultAddress,
    isDefaultBillingAddress: otherValues.defaultAddress,
    isDefaultShippingAddress: otherValues.defaultAddress,
    shippingAddress: true,
  };
  return readModel(Address, { ...writeModel(previousAddress), ...changes });
}

/** The address as the form writes it when nothing was changed. Only so can a typed one be compared. */
export const rewriteAddress = (address: Address): Address =>
  addressFrom(valuesOf(address), placeOf(address), pinOf(address), address);
