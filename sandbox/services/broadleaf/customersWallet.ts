/*
 * Serves a customer's saved cards and addresses, both listed in slices by pageOf. Deleting a card
 * and preferring one both pass through changeCard, which finds the card and compares versions
 * before the change itself runs. Addresses live in the account's address book, except that one
 * meant for bills alone is kept in account.billTo. Listing, adding, changing and deleting
 * addresses therefore each treat billTo as a case of its own. addressOf turns a stored address
 * into the client's shape, and changeOf turns a request body into a change for the book.
 */
import type { Context, Hono } from 'hono';
import type { Language } from '../../catalogue/types';
import { type Card, cardsOf, findCard, preferCard, removeCard } from '../../payment/cards';
import type { Account, SavedAddress } from '../../people/accounts';
import { type AddressChange, addressBookOf } from '../../people/addressBook';
import { readMobile } from '../../people/mobileNumbers';
import type { SandboxEnv } from '../../service';
import { addressRecord } from '../addressRecord';
import { shopperOf } from '../caller';
import { languageOf } from './access';
import { CUSTOMER, needsCustomer } from './customers';
import { refuse } from './refuse';

function addressOf(account: Account, address: SavedAddress, language: Language) {
  const { phoneNumber: whole, ...record } = addressRecord(account, address, language);
  // The first word becomes the first name and the rest the last name: "Ann Mary Lee" gives "Ann"
  // and "Mary Lee". A single word leaves the last name empty.
  const [firstName, ...others] = record.fullName.split(' ');
  const number = readMobile(whole);
  const phoneNumber = number?.national ?? '';
  // The part of the number before the national digits goes into extension, and countryCode stays
  // empty; changeOf reads the two parts back the same way. The default address also serves for
  // bills until billTo exists, after which no address of the book is marked for billing.
  return {
    ...record,
    postalCode: address.area,
    postalCodeCustom: address.postalCode,
    firstName,
    lastName: others.join(' '),
    emailAddress: account.email,
    phoneNumber,
    phonePrimary: {
      countryCode: '',
      phoneNumber,
      extension: number?.whole.slice(0, -phoneNumber.length) ?? '',
    },
    additionalAttributes: { areaCode: address.area },
    defaultBillingAddress: address.isDefault && !account.billTo,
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
  blockNumber?: string;
  regionAreaCode?: string;
  landmark?: string;
  postalCodeCustom?: string;
  shortNationalAddress?: string;
  addressType?: SavedAddress['type'];
  latitude?: string;
  longitude?: string;
  isDefault?: boolean;
  defaultShippingAddress?: boolean;
  defaultBillingAddress?: boolean;
}

/**
 * Shipping counts as refused unless it is exactly true, so a body with only the billing flag
 * qualifies, and one with both flags goes to the address book.
 */
const isForBillsAlone = ({ defaultBillingAddress, defaultShippingAddress }: AddressBody): boolean =>
  defaultBillingAddress === true && defaultShippingAddress !== true;

function changeOf(body: AddressBody): AddressChange {
  // The number is first read by itself, then with the extension in front: if 12345678 cannot be
  // read alone, extension 965 makes it 96512345678. When neither works, the phone is undefined and
  // drops out of the change.
  const { phoneNumber = '', extension = '' } = body.phonePrimary ?? {};
  const changes: AddressChange = {
    fullName: body.fullName,
    phone: (readMobile(phoneNumber) ?? readMobile(extension + phoneNumber))?.whole,
    line1: body.addressLine1,
    line2: body.addressLine2,
    block: body.blockNumber,
    area: body.regionAreaCode,
    landmark: body.landmark,
    postalCode: body.postalCodeCustom,
    shortCode: body.shortNationalAddress,
    type: body.addressType,
    latitude: body.latitude ? Number(body.latitude) : undefined,
    longitude: body.longitude ? Number(body.longitude) : undefined,
    isDefault: body.isDefault,
  };
  // Removing undefined values keeps fields that were not sent out of the change. An empty string
  // in a text field stays in, whereas an empty latitude or longitude counts as not sent.
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));
}

/**
 * The token serves as the card's id, and the client needs the version for its next change. Of the
 * card's number only the bin and the last digits appear. getMonth counts from 0, hence the added
 * 1.
 */
export const cardRecord = (
  { token, version, isDefault, bin, lastDigits, network, expires }: Card,
  { firstName, lastName }: Account,
) => ({
  id: token,
  version,
  type: { visa: 'VISA', mastercard: 'MASTERCARD', amex: 'AMEX', mada: 'MADA', omannet: 'OMAN_NET' }[network],
  defaultForOwner: isDefault,
  displayAttributes: {
    card_holder_name: `${firstName} ${lastName}`,
    maskedAccountNumber: `${bin}******${lastDigits}`,
    expMonth: expires.getMonth() + 1,
    expYear: expires.getFullYear(),
  },
});

const pageOf = <Entry>(c: Context<SandboxEnv>, entries: Entry[]) => {
  // The offset counts entries, not pages: offset 20 with size 10 gives the 21st to the 30th. An
  // offset past the end gives empty content.
  const offset = Number(c.req.query('offset') ?? 0);
  const size = Number(c.req.query('size') ?? 10);
  return { content: entries.slice(offset, offset + size) };
};

/** A customer's saved cards and addresses. */
export function customerWalletRoutes(app: Hono<SandboxEnv>): void {
  const cards = `${CUSTOMER}/saved-payments`;
  app.get(cards, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    return c.json(
      pageOf(
        c,
        cardsOf(c.var.world, account.email).map((card) => cardRecord(card, account)),
      ),
    );
  });

  /** A change must send the version that the card will have afterwards. */
  const changeCard =
    (change: (c: Context<SandboxEnv>, account: Account, card: Card) => Response) =>
    (c: Context<SandboxEnv>) => {
      const account = shopperOf(c)!;
      const card = findCard(c.var.world, account.email, c.req.param('cardId'));
      if (!card) return refuse(c, 404, 'CARD_NOT_FOUND');
      // A card at version 3 changes only for a call that sends 4. A missing header becomes NaN,
      // which equals no number, so it is answered with 409 too.
      return Number(c.req.header('x-savedpayment-version')) === card.version + 1
        ? change(c, account, card)
        : refuse(c, 409, 'STALE_VERSION', 'The card has changed since');
    };
  app.delete(
    `${cards}/:cardId`,
    needsCustomer,
    changeCard((c, { email }, card) => {
      removeCard(c.var.world, email, card);
      return c.body(null, 204);
    }),
  );
  app.patch(
    `${cards}/:cardId`,
    needsCustomer,
    changeCard((c, account, card) => {
      preferCard(c.var.world, account.email, card);
      return c.json(cardRecord(card, account));
    }),
  );

  const addresses = `${CUSTOMER}/addresses`;
  const missing = (c: Context<SandboxEnv>) => refuse(c, 404, 'ADDRESS_NOT_FOUND');
  app.get(addresses, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    // The only filter understood is "country==" with two capital letters, such as "country==KW".
    // Any other text is refused instead of being ignored, so a client never mistakes a full list
    // for a filtered one.
    const country = /^country==([A-Z]{2})$/.exec(c.req.query('cq') ?? '')?.[1];
    if (c.req.query('cq') && !country) return refuse(c, 400, 'FILTER_INVALID');
    // The billing address comes last and goes out as it was stored, in the shape of the request
    // body, without passing through addressOf.
    const addressRecords: Record<string, unknown>[] = [
      ...account.addresses.map((address) => addressOf(account, address, languageOf(c))),
      ...(account.billTo ? [account.billTo] : []),
    ];
    return c.json(
      pageOf(
        c,
        addressRecords.filter((address) => !country || address.country === country),
      ),
    );
  });
  app.post(addresses, needsCustomer, async (c) => {
    const body = await c.req.json<AddressBody>();
    if (!body.fullName || !body.addressLine1) return refuse(c, 400, 'ADDRESS_INCOMPLETE');
    const account = shopperOf(c)!;
    if (isForBillsAlone(body)) {
      // There is one such address per customer. Its id is derived from the customer's, so a second
      // one replaces the first under the same id.
      account.billTo = { ...body, id: `B${account.id}` };
      return c.json(account.billTo, 201);
    }
    return c.json(addressOf(account, addressBookOf(account).add(changeOf(body)), languageOf(c)), 201);
  });
  app.put(`${addresses}/:addressId`, needsCustomer, async (c) => {
    const account = shopperOf(c)!;
    const book = addressBookOf(account);
    const id = c.req.param('addressId');
    const body = await c.req.json<AddressBody>();
    // Here the new body replaces the whole record, while a change to the book carries only the
    // fields that were sent. Putting id last keeps the address's id whatever the body contains.
    if (id === account.billTo?.id) {
      account.billTo = { ...body, id };
      return c.json(account.billTo);
    }
    const address = book.find(id);
    if (!address) return missing(c);
    book.change(address, changeOf(body));
    return c.json(addressOf(account, address, languageOf(c)));
  });
  app.delete(`${addresses}/:addressId`, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    const id = c.req.param('addressId');
    // Once billTo is gone, addressOf marks the default address for bills again.
    if (id === account.billTo?.id) account.billTo = undefined;
    else if (!addressBookOf(account).remove(id)) return missing(c);
    return c.body(null, 204);
  });
}
