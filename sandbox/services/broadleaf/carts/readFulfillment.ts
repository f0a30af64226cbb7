import type { Cart } from '../../../cart/Cart';
import { find } from '../../../catalogue/catalogue';
import { findArea } from '../../../catalogue/places';
import type { Delivery, Recipient } from '../../../delivery/chooseDelivery';
import { carrierOf } from '../../../delivery/parcelPlan';
import type { Account, SavedAddress } from '../../../people/accounts';

interface Phone {
  phoneNumber?: string;
  extension?: string;
}

/** The app's data about a place. Everything may be missing. */
interface AddressRequest {
  id?: string;
  /** True for a placeholder while the shopper has chosen no address. The service ignores it. */
  isPlaceholder?: boolean;
  fullName?: string;
  firstName?: string;
  emailAddress?: string;
  addressLine1?: string;
  addressLine2?: string;
  blockNumber?: string;
  addressType?: SavedAddress['type'];
  landmark?: string;
  city?: string;
  stateProvinceRegion?: string;
  postalCode?: string;
  postalCodeCustom?: string;
  shortNationalAddress?: string;
  latitude?: string | number;
  longitude?: string | number;
  phonePrimary?: Phone;
  additionalAttributes?: { areaCode?: string; collection_point_id?: string };
}

export interface FulfillmentRequest {
  type?: string;
  fulfillmentOption?: { name?: string };
  inventoryLocationReference?: string;
  address?: AddressRequest;
  collectionPointDetails?: { collection_point_id?: string | number };
  attributes?: Partial<
    Record<'paymentMode' | 'COD_STATUS' | 'addressRefId' | 'rmsStoreCode' | 'regionCode', string>
  >;
  gdmdSlotId?: string;
}

const WRONG = 'validation.fulfillment-group';

/** An invalid request, in the words of the cart service. */
export class InvalidFulfillment extends Error {}

const check = (isRight: unknown, code: string): void => {
  if (!isRight) throw new InvalidFulfillment(`${WRONG}.${code}`);
};

const isEmail = (text = ''): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** The recipient. Without an e-mail address of its own, the account's is used. */
function recipientOf({ fullName, firstName, emailAddress, phonePrimary }: AddressRequest, account?: Account) {
  const name = fullName || firstName || '';
  const email = emailAddress || account?.email || '';
  check(isEmail(email), 'address.email-address.not.valid');
  check(name.trim(), 'address.full-name.required');
  check(phonePrimary?.phoneNumber, 'address.phone.required');
  return { name, email, mobile: phonePrimary?.phoneNumber ?? '' } satisfies Recipient;
}

/** The code is in one of two fields, by brand. */
const areaCodeOf = ({ additionalAttributes, postalCode }: AddressRequest): string =>
  [additionalAttributes?.areaCode, postalCode].find((code) => findArea(code ?? '')) ?? '';

function readAddress(request: AddressRequest, area: string, account?: Account): SavedAddress {
  const savedAddress = account?.addresses.find(({ id }) => id === request.id);
  check(request.addressLine1, 'address.address-line1.required');
  const place = findArea(area);
  return {
    id: savedAddress?.id ?? '',
    type: request.addressType || 'Home',
    area,
    region: place?.region ?? '',
    line1: request.addressLine1 ?? '',
    line2: request.addressLine2 ?? '',
    block: request.blockNumber ?? '',
    landmark: request.landmark ?? '',
    postalCode: request.postalCodeCustom ?? '',
    shortCode: request.shortNationalAddress ?? '',
    latitude: Number(request.latitude) || place?.latitude || 0,
    longitude: Number(request.longitude) || place?.longitude || 0,
    storeCode: place?.storeCode ?? '',
    isDefault: savedAddress?.isDefault ?? false,
    fullName: request.fullName,
    phone: request.phonePrimary?.phoneNumber,
  };
}

const isLarge = ({ lines }: Cart): boolean =>
  lines.some(({ sku }) => {
    const article = find(sku);
    return article && carrierOf(article) === 'fleet';
  });

function readHome(cart: Cart, request: FulfillmentRequest, account?: Account): Delivery {
  const { address = {}, gdmdSlotId: slot } = request;
  check(request.type === (isLarge(cart) ? 'CONCEPT_DELIVERY' : 'SHIP'), 'type.invalid');
  const area = areaCodeOf(address);
  check(address.city, 'address.city.required');
  check(address.stateProvinceRegion, 'address.state-province-region.required');
  const recipient = recipientOf(address, account);
  // Somewhere in the country is enough for a price.
  if (address.isPlaceholder && !area) return { mode: 'home', area, recipient };
  check(findArea(area)?.country === cart.country, 'address.city.required');
  return { mode: 'home', area, to: { address: readAddress(address, area, account) }, recipient, slot };
}

/** Reads the wanted delivery: by e-mail, to a store, to a collection point or to an address. */
export function readFulfillment(cart: Cart, request: FulfillmentRequest, account?: Account): Delivery {
  const { type, address = {}, inventoryLocationReference: store, collectionPointDetails } = request;
  const { area } = cart;
  if (type === 'VIRTUAL') {
    const recipient = recipientOf(address, account);
    return { mode: 'home', area, to: { email: recipient.email }, recipient };
  }
  if (type === 'PICKUP') {
    // Store "0" asks for the price in any store.
    if (!store || store === '0') return { mode: 'store', area, recipient: recipientOf(address, account) };
    return { mode: 'store', area, to: { store }, recipient: recipientOf(address, account) };
  }
  if (request.fulfillmentOption?.name === 'Collection Point') {
    const point = collectionPointDetails?.collection_point_id;
    if (!point) return { mode: 'point', area, recipient: recipientOf(address, account) };
    return { mode: 'point', area, to: { point: String(point) }, recipient: recipientOf(address, account) };
  }
  return readHome(cart, request, account);
}
