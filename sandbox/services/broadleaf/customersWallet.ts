import type { Context, Hono } from 'hono';
import type { Language } from '../../catalogue/types';
import type { Account, SavedAddress } from '../../people/accounts';
import { type AddressChange, addressBookOf } from '../../people/addressBook';
import { readMobile } from '../../people/mobileNumbers';
import type { SandboxEnv } from '../../service';
import { addressRecord } from '../addressRecord';
import { shopperOf } from '../caller';
import { CUSTOMER, needsCustomer } from './customers';
import { refuse } from './refuse';

const MONTH = 30 * 24 * 60 * 60 * 1000;

function addressOf(account: Account, address: SavedAddress, language: Language) {
  const { phoneNumber, ...record } = addressRecord(account, address, language);
  const [firstName, ...others] = record.fullName.split(' ');
  const number = readMobile(phoneNumber);
  return {
    ...record,
    firstName,
    lastName: others.join(' '),
    emailAddress: account.email,
    phonePrimary: { countryCode: record.country, phoneNumber: number?.whole ?? '', extension: '' },
    additionalAttributes: { areaCode: address.area, addressType: address.type },
    defaultBillingAddress: address.isDefault,
    defaultShippingAddress: address.isDefault,
    isActive: true,
  };
}

interface AddressBody {
  fullName?: string;
  phoneNumber?: string;
  phonePrimary?: { phoneNumber?: string; extension?: string };
  addressLine1?: string;
  addressLine2?: string;
  regionAreaCode?: string;
  landmark?: string;
  shortNationalAddress?: string;
  addressType?: SavedAddress['type'];
  latitude?: string;
  longitude?: string;
  defaultShippingAddress?: boolean;
}

function changeOf(body: AddressBody): AddressChange {
  const { phoneNumber = '', extension = '' } = body.phonePrimary ?? {};
  const told: AddressChange = {
    fullName: body.fullName,
    phone: (readMobile(phoneNumber) ?? readMobile(extension + phoneNumber))?.whole,
    line1: body.addressLine1,
    line2: body.addressLine2,
    area: body.regionAreaCode,
    landmark: body.landmark,
    shortCode: body.shortNationalAddress,
    type: body.addressType,
    latitude: body.latitude ? Number(body.latitude) : undefined,
    longitude: body.longitude ? Number(body.longitude) : undefined,
    isDefault: body.defaultShippingAddress,
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value !== undefined));
}

const versionsOf = new WeakMap<object, number>();

const cardsOf = ({ cards, firstName, lastName, id }: Account) =>
  cards.map((card, at) => {
    const expiry = new Date(Date.now() + card.expiresInMonths * MONTH);
    return {
      id: `${id}-${at + 1}`,
      version: versionsOf.get(card) ?? 0,
      defaultForOwner: card.isDefault,
      gatewayType: 'CHECKOUT_COM',
      displayAttributes: {
        cardHolderName: `${firstName} ${lastName}`,
        cardNumber: `${card.bin}******${card.lastDigits}`,
        cardBin: card.bin,
        cardScheme: card.network,
        cardExpiryMonth: String(expiry.getMonth() + 1).padStart(2, '0'),
        cardExpiryYear: String(expiry.getFullYear()),
      },
      paymentGatewayProperties: {},
    };
  });

const pageOf = <Entry>(c: Context<SandboxEnv>, entries: Entry[]) => {
  const offset = Number(c.req.query('offset') ?? 0);
  const size = Number(c.req.query('size') ?? 10);
  return { content: entries.slice(offset, offset + size), totalElements: entries.length };
};

/** A customer's saved cards and addresses. */
export function customerWalletRoutes(app: Hono<SandboxEnv>): void {
  const cards = `${CUSTOMER}/saved-payments`;
  app.get(cards, needsCustomer, (c) => c.json(pageOf(c, cardsOf(shopperOf(c)!))));

  /** A change names the version that the card will have after it. */
  const cardAt = (c: Context<SandboxEnv>): number => {
    const known = cardsOf(shopperOf(c)!);
    const at = known.findIndex(({ id }) => id === c.req.param('cardId'));
    return Number(c.req.header('x-savedpayment-version')) === known[at]?.version + 1 ? at : -1;
  };
  const stale = (c: Context<SandboxEnv>) => refuse(c, 409, 'STALE_VERSION', 'The card has changed since');
  app.delete(`${cards}/:cardId`, needsCustomer, (c) => {
    const at = cardAt(c);
    if (at < 0) return stale(c);
    shopperOf(c)!.cards.splice(at, 1);
    return c.body(null, 204);
  });
  app.patch(`${cards}/:cardId`, needsCustomer, (c) => {
    const chosen = cardAt(c);
    if (chosen < 0) return stale(c);
    const account = shopperOf(c)!;
    for (const [at, card] of account.cards.entries()) card.isDefault = at === chosen;
    versionsOf.set(account.cards[chosen], cardsOf(account)[chosen].version + 1);
    return c.json(cardsOf(account)[chosen]);
  });

  const addresses = `${CUSTOMER}/addresses`;
  const languageOf = (c: Context<SandboxEnv>): Language => (c.req.query('lang') === 'ar' ? 'ar' : 'en');
  const missing = (c: Context<SandboxEnv>) => refuse(c, 404, 'ADDRESS_NOT_FOUND');
  app.get(addresses, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    const country = /^country==([A-Z]{2})$/.exec(c.req.query('cq') ?? '')?.[1];
    if (c.req.query('cq') && !country) return refuse(c, 400, 'FILTER_INVALID');
    const own = account.addresses.map((address) => addressOf(account, address, languageOf(c)));
    return c.json(
      pageOf(
        c,
        own.filter((address) => !country || address.country === country),
      ),
    );
  });
  app.post(addresses, needsCustomer, async (c) => {
    const body = await c.req.json<AddressBody>();
    if (!body.fullName || !body.addressLine1) return refuse(c, 400, 'ADDRESS_INCOMPLETE');
    const account = shopperOf(c)!;
    return c.json(addressOf(account, addressBookOf(account).add(changeOf(body)), languageOf(c)), 201);
  });
  app.put(`${addresses}/:addressId`, needsCustomer, async (c) => {
    const account = shopperOf(c)!;
    const book = addressBookOf(account);
    const address = book.find(c.req.param('addressId'));
    if (!address) return missing(c);
    book.change(address, changeOf(await c.req.json<AddressBody>()));
    return c.json(addressOf(account, address, languageOf(c)));
  });
  app.delete(`${addresses}/:addressId`, needsCustomer, (c) =>
    addressBookOf(shopperOf(c)!).remove(c.req.param('addressId')) ? c.body(null, 204) : missing(c),
  );
}
