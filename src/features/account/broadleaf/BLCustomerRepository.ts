/*
 * Sends the shopper's requests to the Broadleaf customer service through callCustomerService:
 * profile, one-time codes, newsletters, saved cards and addresses. Several writes are also handed
 * to profileChanges, cardChanges or subscriptions, and getCustomer and getSubscriptions pass their
 * answers through applyTo of the matching one. Where a captcha may be needed, its token is awaited
 * before the request is made, because its presence decides the path, the method or the body.
 */
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { acceptedFields } from '@/store/acceptedFields';
import { cardChanges } from '../services/cardChanges';
import { profileChanges } from '../services/profileChanges';
import { callCustomerService, customerPath, SERVICE } from './callCustomerService';
import { foreignOrders } from './foreignOrders';
import { type CaptchaAction, requestCaptchaToken } from './requestCaptchaToken';

type Fields = Record<string, unknown>;

/**
 * Shared by the sending and the checking of codes. All fields are optional, so callers must cope
 * with an answer that lacks success.
 */
export interface CodeAnswer {
  success?: boolean;
  /** An `OtpStatus`, when the code was asked for a gift card. */
  status?: string;
  errorCode?: string;
  errorDetail?: string;
}

export interface CustomerRecord extends Fields {
  id: string;
  fullName: string;
  selectedDeliveryArea?: string | number;
}

export interface CustomerPage {
  content?: Fields[];
}

/**
 * The id goes into the path and the version into the headers; toviUserId is sent only when the
 * card becomes the default.
 */
interface CustomerCard {
  id: string;
  version?: number;
  toviUserId?: string;
}

/**
 * The customerID decides which fields are used: with it the payload is sent and mobileNumber is
 * not, without it the number is sent and the payload is ignored.
 */
interface GiftCardRequest {
  customerID?: string;
  mobileNumber: string;
  payload?: Fields;
}

/** A whole list: nobody has more cards or addresses. */
const WHOLE_LIST = { offset: 0, forward: true, size: 50 };

/**
 * Notes are kept under the e-mail address as the field name, so reading and updating must use the
 * same address for a note to be found.
 */
const subscriptions = acceptedFields('newsletters');

/** Fields of the captcha; undefined where it is off. */
async function captchaFields(action: CaptchaAction): Promise<Fields | undefined> {
  // The token is requested for the same action that is sent beside it. Without a token the result
  // is undefined, which spreads into nothing and lets callers test for a captcha by its truth
  // value.
  const token = await requestCaptchaToken(action);
  return token ? { 'g-recaptcha-response': token, action, platform: PlatformUtils.getPlatform() } : undefined;
}

/**
 * Removing a card and making it the default share this path and these headers. A missing version
 * is passed on as undefined.
 */
const changeCard = (
  method: 'patch' | 'delete',
  customerId: string,
  { id, version }: CustomerCard,
  data?: Fields,
): Promise<Fields> =>
  callCustomerService(method, customerPath(customerId, `/saved-payments/${id}`), {
    headers: blHeaders.savedCard(version),
    data,
  });

/** The shopper's own data at the Broadleaf customer service. */
export const BLCustomerRepository = {
  ...foreignOrders,

  // Customer
  /** Callers change this record and save it as a whole. */
  getCustomer: async (customerId: string) =>
    profileChanges.applyTo(
      await callCustomerService<CustomerRecord>('get', customerPath(customerId), { expects: ['id'] }),
    ),
  updateCustomer: (data: CustomerRecord) =>
    profileChanges.noteSaved(callCustomerService('put', customerPath(data.id), { data }), data),
  // With a captcha, the path ends in "/captcha" and the body carries its fields; without one, this
  // is the same plain put as in updateCustomer. Only data is noted as saved, so the captcha fields
  // never become part of the profile's notes.
  async updateCustomerForMyAccount(data: Fields & { id: string }, params?: Fields): Promise<CustomerRecord> {
    const captcha = await captchaFields('Login');
    const request = callCustomerService<CustomerRecord>('put', customerPath(data.id, captcha && '/captcha'), {
      data: { ...data, ...captcha },
      params,
      // Each request with a new number sends a code, and a captcha token is valid once.
      isRepeatable: !data.phone && !captcha,
    });
    return profileChanges.noteSaved(request, data);
  },
  updateCustomerConsent: (data: Fields & { id: string }) =>
    callCustomerService<CustomerRecord>('patch', customerPath(data.id, '/consent'), { data }),
  fetchAccountDeletionStatus: (id: string) =>
    callCustomerService<{ isAccountOkToDelete?: boolean; isAccountDeletionInProgress?: boolean }>(
      'get',
      customerPath(id, '/deletion'),
    ),
  // The client id is added here, so callers give just the password and the reason.
  deleteCustomer: (id: string, data: { password: string; reasonCode: string }) =>
    callCustomerService('delete', customerPath(id), {
      data: { ...data, client_id: ConfigHelper.getBroadleafClientID() },
      // After a lost response, the second call would be refused because the account is gone.
      isRepeatable: false,
    }),
  // The service takes the value as areaCode, but it is noted as selectedDeliveryArea, the name it
  // has in the customer's record.
  saveCustomerLocation: ({ customerId, areaCode }: { customerId: string; areaCode: string }) =>
    profileChanges.noteAfter(
      callCustomerService('put', customerPath(customerId, '/location'), { data: { areaCode } }),
      () => ({
        selectedDeliveryArea: areaCode,
      }),
    ),

  // One-time codes. Phone numbers and codes stay out of the path, because logs keep it.
  async sendCustomerOtp(id: string): Promise<CodeAnswer> {
    const captcha = await captchaFields('Login');
    // The captcha travels in the body, hence the post; without one there is nothing to send and a
    // get does.
    return callCustomerService(captcha ? 'post' : 'get', customerPath(id, '/otp'), { data: captcha });
  },
  verifyCustomerOtp: (id: string, otp: string): Promise<CodeAnswer> =>
    callCustomerService('post', customerPath(id, '/otp/check'), { data: { otp } }),
  async sendOtpToMobile(mobileNumber: string): Promise<CodeAnswer> {
    const url = `${SERVICE}/mobile-otp`;
    // The action is "Signup" here, where just a number is known, and "Login" for a customer with
    // an id.
    const captcha = await captchaFields('Signup');
    return captcha
      ? callCustomerService('post', url, { data: { mobileNumber, ...captcha } })
      : callCustomerService('get', url, { params: { mobileNumber } });
  },
  verifyMobileOtp: (data: { mobileNumber: string; otp: string }): Promise<CodeAnswer> =>
    callCustomerService('post', `${SERVICE}/mobile-otp/check`, { data }),
  sendGiftCardOtp: ({ customerID, mobileNumber, payload }: GiftCardRequest): Promise<CodeAnswer> =>
    customerID
      ? callCustomerService('put', customerPath(customerID, '/gift-card-otp'), { data: payload })
      : callCustomerService('get', `${SERVICE}/gift-card-otp`, { params: { mobileNumber } }),
  // Must be called with the same kind of request as sendGiftCardOtp, since a customerID leads to
  // another path in both. The code is spread in after the payload, so it wins over a payload field
  // named otp.
  verifyGiftCardOtp: (
    { customerID, mobileNumber, payload }: GiftCardRequest,
    otp: string,
  ): Promise<CodeAnswer> =>
    customerID
      ? callCustomerService('put', customerPath(customerID, '/gift-card-otp/check'), {
          data: { ...payload, otp },
        })
      : callCustomerService('post', `${SERVICE}/gift-card-otp/check`, { data: { mobileNumber, otp } }),

  // Newsletters
  async getSubscriptions(email: string): Promise<string[]> {
    const applications = await callCustomerService<string[]>('get', `${SERVICE}/subscriptions`, {
      params: { email },
      expects: 'list',
      mayBeNone: true,
    });
    // The list is wrapped in a record under the address, because applyTo works on named fields,
    // and then taken out again.
    return subscriptions.applyTo({ [email]: applications })[email];
  },
  // The applications are noted as the address's list as they stand, so callers pass the whole
  // selection and not just what has changed.
  updateSubscriptions: (data: { email: string; language: 'english' | 'arabic'; applications: string[] }) =>
    subscriptions.noteAfter(
      callCustomerService('post', `${SERVICE}/subscriptions`, { data, expects: ['subscriptionResult'] }),
      () => ({ [data.email]: data.applications }),
    ),

  /** A message to customer care. */
  postWriteToUsData: (data: Fields) => callCustomerService('post', `${SERVICE}/tickets`, { data }),

  // Saved cards
  getCustomerSavedCards: (customerId: string) =>
    callCustomerService<Fields[]>('get', customerPath(customerId, '/saved-payments'), {
      params: WHOLE_LIST,
      expects: 'list',
      isRepeatable: true,
    }),
  deleteSavedCard: (customerId: string, card: CustomerCard) =>
    cardChanges.noteRemovalAfter(changeCard('delete', customerId, card), card.id),
  setAsDefaultPaymentCard(customerId: string, card: CustomerCard) {
    // An empty toviUserId becomes undefined, so that no empty text is sent as an id.
    const data = { defaultForOwner: true, toviUserId: card.toviUserId || undefined };
    const request = changeCard('patch', customerId, card, data);
    // The customer's record names it too.
    return profileChanges.noteAfter(cardChanges.noteDefaultAfter(request, card.id), () => ({
      defaultPaymentAccountId: card.id,
    }));
  },

  // Addresses
  listCustomerAddresses: (customerId: string, filter?: { cq: string }) =>
    callCustomerService<CustomerPage>('get', customerPath(customerId, '/addresses'), {
      params: { ...WHOLE_LIST, ...filter, lang: ConfigHelper.getLanguage() },
      mayBeNone: 'missing',
    }),
  addCustomerAddress: (customerId: string, data: Fields) =>
    callCustomerService<Fields>('post', customerPath(customerId, '/addresses'), {
      params: { lang: ConfigHelper.getLanguage() },
      data,
    }),
  // Putting the same address twice leaves the same result, so this may be repeated. Adding one
  // isn't marked so, as a second post could create a duplicate.
  updateCustomerAddress: (customerId: string, addressId: string, data: Fields) =>
    callCustomerService<Fields>('put', customerPath(customerId, `/addresses/${addressId}`), {
      data,
      isRepeatable: true,
    }),
  deleteCustomerAddress: (customerId: string, addressId: string) =>
    callCustomerService('delete', customerPath(customerId, `/addresses/${addressId}`)),
};
