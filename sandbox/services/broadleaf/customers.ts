/*
 * Serves the customer's own record, from reading and changing it to deletion and delivery area,
 * along with newsletter subscriptions and support tickets. The record's routes sit behind
 * needsCustomer, which is why their handlers use shopperOf(c) without a null check. The plain,
 * captcha and consent routes for changes share update, which alters the account in place and
 * answers with the record that customerOf then builds. Subscriptions go by e-mail address instead,
 * and translate shop codes to short names and back.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { CONCEPT_NAMES } from '../../../src/utils/conceptNames';
import { knownArea } from '../../delivery/areas';
import { membershipEndDate } from '../../loyalty/crestle';
import { canDeleteAccount } from '../../orders/canDeleteAccount';
import { deleteAccount } from '../../orders/deleteAccount';
import { type Account, isMobileTaken, takeMobile, wholeMobileOf } from '../../people/accounts';
import { readMobile } from '../../people/mobileNumbers';
import { chooseNewsletters, newslettersOf } from '../../people/newsletters';
import { codesOf } from '../../people/oneTimeCodes';
import { redeemProof } from '../../people/proofs';
import { openTicket } from '../../people/tickets';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { applicationOf, needsContext } from './access';
import { refuse } from './refuse';

export const CUSTOMER = '/api/customer/customers/:id';

/** A customer's data is open to the customer alone. */
export const needsCustomer: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  // No account gives 401 and an id other than the account's own gives 403, so next() runs only
  // when the id in the path is the caller's.
  const account = shopperOf(c);
  if (!account) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
  return c.req.param('id') === account.id ? next() : refuse(c, 403, 'FORBIDDEN', 'Somebody else’s data');
};

function customerOf(c: Context<SandboxEnv>, account: Account) {
  const number = readMobile(wholeMobileOf(account));
  // The dialling code is what remains when the national part is cut from the end of the whole
  // number: with whole 96512345678 and national 12345678, the last eight characters go and 965
  // stays. Without a readable number both phone fields are empty strings.
  const isdCode = number?.whole.slice(0, -number.national.length) ?? '';
  return {
    id: account.id,
    username: account.email,
    email: account.email,
    firstName: account.firstName,
    lastName: account.lastName,
    fullName: `${account.firstName} ${account.lastName}`,
    phone: { countryCode: isdCode, phoneNumber: number?.whole ?? '' },
    [inSecondForm(c.var.world) ? 'customerVerified' : 'isCustomerVerified']: account.mobile.verified,
    isPhoneUsedByOtherCustomer: number !== undefined && isMobileTaken(c.var.world, number, account),
    gender: account.gender ?? '',
    dateOfBirthDay: account.dateOfBirthDay ?? '',
    dateOfBirthMonth: account.dateOfBirthMonth ?? '',
    externalId: `m${account.id}`,
    crestleEndDate: membershipEndDate(c.var.world, account),
    receiveNewsletter: newslettersOf(c.var.world, account.email).length > 0,
    dataProcessingConsent: account.consent,
    selectedDeliveryArea: account.area,
    attributes: { default_inventory_location_id: '', ...account.attributes, isdCode },
  };
}

interface Change {
  receiveNewsletter?: boolean;
  dataProcessingConsent?: boolean;
  attributes?: Record<string, unknown>;
  firstName?: string;
  lastName?: string;
  gender?: string;
  dateOfBirthDay?: string;
  dateOfBirthMonth?: string;
  phone?: { phoneNumber?: string };
  'g-recaptcha-response'?: string;
  action?: string;
}

async function update(c: Context<SandboxEnv>) {
  const account = shopperOf(c)!;
  const change = await c.req.json<Change>();
  // A missing or empty number means that the number stays as it is. One that is present but
  // unreadable ends the call before anything is saved.
  const number = readMobile(change.phone?.phoneNumber);
  if (change.phone?.phoneNumber && !number) return refuse(c, 400, 'PHONE_INVALID');
  // A new number is saved only with its code. A call without a code has one sent.
  if (number && !(account.mobile.verified && number.whole === wholeMobileOf(account))) {
    // The account's present number also gets here while it is unverified. Sending a code does not
    // end the call: the other fields below are still saved, and the answer shows the old number. A
    // code that is not right returns before any of them change.
    const otp = c.req.query('otp');
    if (otp === undefined) codesOf(c.var.world).send(number.whole);
    else if (codesOf(c.var.world).check(number.whole, otp) !== 'right') {
      return c.json({ errorCode: 'WRONG_OTP', errorDetail: 'The code is wrong' }, 400);
    } else takeMobile(c.var.world, number, account);
  }
  // Only undefined means "leave as it is", so an empty string overwrites the stored value.
  for (const key of ['firstName', 'lastName', 'gender', 'dateOfBirthDay', 'dateOfBirthMonth'] as const) {
    if (change[key] !== undefined) account[key] = change[key];
  }
  const { receiveNewsletter, dataProcessingConsent, attributes } = change;
  if (receiveNewsletter !== undefined) {
    // The flag becomes a list of shops: true gives the calling shop alone, false gives an empty
    // list.
    chooseNewsletters(c.var.world, account.email, receiveNewsletter ? [applicationOf(c)] : []);
  }
  if (dataProcessingConsent !== undefined) account.consent = dataProcessingConsent;
  // Attributes are merged key by key. Keys that were not sent keep their values, and a call
  // without attributes changes nothing, because Object.assign skips undefined.
  Object.assign(account.attributes, attributes);
  return c.json(customerOf(c, account));
}

interface Ticket {
  email?: string;
  subject?: string;
  description?: string;
}

/**
 * The second shape in which a ticket may arrive; its fields are used where those of Ticket are
 * absent.
 */
interface VoltariTicket {
  sender?: { emailAddress?: string };
  enquiryCategory?: string;
  messageBody?: string;
}

/** The newsletters know a shop by the short name of its brand: "dv-kw" for "dovrin-kw". */
const shortName = (shop: string): string => {
  const [concept, country] = shop.split('-');
  return `${CONCEPT_NAMES[concept]?.brand}-${country}`;
};
const shopOf = (name: string): string | undefined => {
  const [brand, country] = name.split('-');
  // The reverse of shortName looks the concept up by its brand, so "dv-kw" becomes "dovrin-kw"
  // again. An unknown brand gives undefined, by which the subscription route recognises a bad
  // name.
  const conceptEntry = Object.entries(CONCEPT_NAMES).find(([, names]) => names.brand === brand);
  return conceptEntry && `${conceptEntry[0]}-${country}`;
};

/** The customer record of the Broadleaf services. */
export function customerRoutes(app: Hono<SandboxEnv>): void {
  const subscriptions = '/api/customer/subscriptions';
  app.get(subscriptions, needsContext, (c) =>
    c.json({ applications: newslettersOf(c.var.world, c.req.query('email') ?? '').map(shortName) }),
  );
  app.post(subscriptions, needsContext, async (c) => {
    const { email = '', applications } = await c.req.json<{ email?: string; applications?: string[] }>();
    const shops = applications?.map(shopOf);
    // A single unknown name refuses the whole list, and so does a missing list. An empty list
    // passes and is handed on as no shops.
    if (!email.includes('@') || !shops?.every(Boolean)) return refuse(c, 400, 'SUBSCRIPTION_INVALID');
    chooseNewsletters(c.var.world, email, shops as string[]);
    return c.json({ subscriptionResult: true });
  });

  app.post('/api/customer/tickets', needsContext, async (c) => {
    const ticket = await c.req.json<Ticket & VoltariTicket>();
    // The first shape wins and the second fills the gaps. An address with an @ and a text are
    // required, while a missing topic becomes an empty string.
    const { email: from = ticket.sender?.emailAddress, subject: topic = ticket.enquiryCategory } = ticket;
    const text = ticket.description ?? ticket.messageBody;
    if (!from?.includes('@') || !text) return refuse(c, 400, 'TICKET_INVALID', 'E-mail or text is missing');
    openTicket(c.var.world, { from, topic: topic ?? '', text });
    return c.json({ success: true });
  });

  app.get(CUSTOMER, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    // The flag on the account makes only this read fail; the routes for changes do not look at it.
    return account.account.profileFails
      ? refuse(c, 409, 'CUSTOMER_BROKEN', 'The customer cannot be read')
      : c.json(customerOf(c, account));
  });
  app.put(CUSTOMER, needsCustomer, update);
  app.put(`${CUSTOMER}/captcha`, needsCustomer, async (c) => {
    const { 'g-recaptcha-response': token, action } = await c.req.json<Change>();
    // The proof is redeemed first, so a refused call changes nothing. Then update reads the same
    // body a second time, which works because Hono keeps a body once it has been read.
    return redeemProof(c.var.world, token, action) ? update(c) : refuse(c, 403, 'RECAPTCHA_REFUSED');
  });
  app.patch(`${CUSTOMER}/consent`, needsCustomer, update);
  app.get(`${CUSTOMER}/deletion`, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    return c.json({
      isAccountOkToDelete: canDeleteAccount(c.var.world, account),
      isAccountDeletionInProgress: account.account.isBeingDeleted,
    });
  });
  app.delete(CUSTOMER, needsCustomer, async (c) => {
    // A returned value is the reason for refusing and goes out as the error's detail. No reason
    // means 204 with no body.
    const refusal = deleteAccount(c.var.world, shopperOf(c)!, await c.req.json());
    return refusal ? refuse(c, 400, 'CUSTOMER_NOT_DELETED', refusal) : c.body(null, 204);
  });
  app.put(`${CUSTOMER}/location`, needsCustomer, async (c) => {
    const account = shopperOf(c)!;
    const { areaCode } = await c.req.json<{ areaCode?: string }>();
    // What is stored is the code of the area that knownArea returns, not the text as sent, so the
    // client should take the area from the answer.
    account.area = knownArea(areaCode).code;
    return c.json({ selectedDeliveryArea: account.area });
  });
}
