import type { Context, Hono } from 'hono';
import type { SavedAddress } from '../../people/accounts';
import { type AddressChange, addressBookOf } from '../../people/addressBook';
import { readMobile } from '../../people/mobileNumbers';
import type { SandboxEnv } from '../../service';
import { addressRecord, streetAndBlock } from '../addressRecord';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { countryOf, type Form, formOf, languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

/** A suggested address is read by the key that the saved one names. */
const SUGGESTION = 'suggestion';

const BETWEEN_BLOCKS = '|';

/** Kuwait's block follows the street. */
export const secondLineOf = (address: SavedAddress): string => streetAndBlock(address, BETWEEN_BLOCKS);

function recordOf(c: Context<SandboxEnv>, address: SavedAddress) {
  const record = addressRecord(shopperOf(c)!, address, languageOf(c));
  const { id, landmark, postalCode, addressType, latitude, longitude, defaultAddress } = record;
  return {
    id,
    firstName: record.fullName,
    cellphone: record.phoneNumber,
    line1: record.addressLine1,
    line2: secondLineOf(address),
    landmark,
    postalCode,
    shortAddressCode: record.shortNationalAddress,
    addressType,
    country: { isocode: record.country },
    region: { isocode: record.regionCode, name: record.regionName },
    area: { code: record.regionAreaCode, name: record.regionAreaName, rmsStoreCode: record.rmsStoreCode },
    latitude,
    longitude,
    defaultAddress,
    shippingAddress: true,
    tempAddress: address.suggestion !== undefined,
    tempAddressPK: address.suggestion ? SUGGESTION + address.id : '',
  };
}

/** The shopper's addresses in the shop's country: it delivers to no other. */
export const addressesHere = (c: Context<SandboxEnv>) =>
  (shopperOf(c)?.addresses ?? [])
    .map((address) => recordOf(c, address))
    .filter(({ country }) => country.isocode === countryOf(c).toUpperCase());

export const changeOf = (form: Form): AddressChange => {
  const [line2, block = ''] = form.line2?.split(BETWEEN_BLOCKS) ?? [];
  const changes: AddressChange = {
    fullName: form.firstName,
    phone: readMobile(form.cellphone)?.whole,
    line1: form.line1,
    ...(line2 !== undefined && { line2, block }),
    area: form['area.code'],
    landmark: form.landmark,
    postalCode: form.postalCode,
    shortCode: form.shortAddressCode,
    type: form.addressType as AddressChange['type'],
    latitude: form.latitude === undefined ? undefined : Number(form.latitude),
    longitude: form.longitude === undefined ? undefined : Number(form.longitude),
    isDefault: form.defaultAddress === undefined ? undefined : form.defaultAddress === 'true',
  };
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));
};

const problemOf = (form: Form, isNew: boolean): string | undefined => {
  if (isNew && (!form.firstName || !form.line1)) return 'Name or street is missing';
  if (form.cellphone && !readMobile(form.cellphone)) return 'The number is not complete';
  return undefined;
};

/** The shopper's address book. */
export function addressRoutes(app: Hono<SandboxEnv>): void {
  const addresses = `${USER}/addresses`;
  const addressPath = `${addresses}/:id`;

  const findAddress = (c: Context<SandboxEnv>) => addressBookOf(shopperOf(c)!).find(c.req.param('id') ?? '');
  const missing = (c: Context<SandboxEnv>) =>
    refuse(c, 404, 'UnknownResourceError', 'There is no such address');

  app.get(addresses, needsShopper, (c) => c.json({ addresses: addressesHere(c) }));
  app.post(addresses, needsShopper, async (c) => {
    const form = await formOf(c);
    const problem = problemOf(form, true);
    if (problem) return refuse(c, 400, 'ValidationError', problem);
    const { id, tempAddress, tempAddressPK } = recordOf(c, addressBookOf(shopperOf(c)!).add(changeOf(form)));
    return c.json({ id, ...(tempAddress && { tempAddress, tempAddressPK }) }, 201);
  });
  app.get(`${addresses}/:key{${SUGGESTION}\\d+}`, needsShopper, (c) => {
    const address = addressBookOf(shopperOf(c)!).find(c.req.param('key').replace(SUGGESTION, ''));
    return address?.suggestion
      ? c.json(recordOf(c, { ...address, ...address.suggestion, suggestion: undefined }))
      : missing(c);
  });
  app.on(['PUT', 'PATCH'], addressPath, needsShopper, async (c) => {
    const address = findAddress(c);
    if (!address) return missing(c);
    const form = await formOf(c);
    const problem = problemOf(form, false);
    if (problem) return refuse(c, 400, 'ValidationError', problem);
    addressBookOf(shopperOf(c)!).change(address, changeOf(form));
    return c.body(null);
  });
  app.delete(addressPath, needsShopper, (c) =>
    addressBookOf(shopperOf(c)!).remove(c.req.param('id')) ? c.body(null, 204) : missing(c),
  );
  /** The shopper says whether a proposed address is right. */
  app.post(`${addressPath}/:action{ACCEPT|DECLINE}`, needsShopper, (c) => {
    const address = findAddress(c);
    if (!address?.suggestion) return missing(c);
    addressBookOf(shopperOf(c)!).answer(address, c.req.param('action') === 'ACCEPT');
    return c.json(recordOf(c, address));
  });
}
