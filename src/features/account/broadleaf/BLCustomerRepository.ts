import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sellsIn } from '@/config/whereSold';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { acceptedFields } from '@/store/acceptedFields';
import { cardChanges } from '../services/cardChanges';
import { profileChanges } from '../services/profileChanges';
import { foreignOrders } from './foreignOrders';
import { orderHelp } from './orderHelp';
import { type CaptchaAction, requestCaptchaToken } from './requestCaptchaToken';

type Fields = Record<string, unknown>;

interface Call extends Pick<RequestOptions, 'headers' | 'expects' | 'mayBeNone' | 'isRepeatable'> {
  params?: Fields;
  data?: Fields;
}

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

interface CustomerCard {
  id: string;
  version?: number;
  toviUserId?: string;
}

interface GiftCardRequest {
  customerID?: string;
  mobileNumber: string;
  payload?: Fields;
}

const SERVICE = 'api/customer';
/** A whole list: nobody has more cards or addresses. */
const WHOLE_LIST = { offset: 0, forward: true, size: 50 };

const subscriptions = acceptedFields('newsletters');

const pathOf = (id: string, tail = ''): string => `${SERVICE}/customers/${encodeURIComponent(id)}${tail}`;

/** Sends the shop with each call, so that no call depends on an earlier one. Of a list, shoppers may have none yet. */
function send<Answer>(
  method: string,
  url: string,
  {
    params,
    data,
    headers,
    expects,
    mayBeNone = expects === 'list' && 'missing',
    isRepeatable = method === 'delete',
  }: Call = {},
): Promise<Answer> {
  const config = {
    method,
    url,
    params: { ...params, clientId: ConfigHelper.getBroadleafClientID() },
    data,
    headers: { ...blHeaders.context(), ...headers },
  };
  // A wrong code is an answer, no failure. Some codes are sent by a GET, which then has nothing to read.
  const codeOptions = url.includes('otp') && ({ expects: 'nothing', mayRefuse: false } as const);
  return BLCustomerClient.request<Answer>(config, { expects, mayBeNone, isRepeatable, ...codeOptions });
}

/** Fields of the captcha; undefined where it is off. */
async function captchaFields(action: CaptchaAction): Promise<Fields | undefined> {
  const token = await requestCaptchaToken(action);
  return token ? { 'g-recaptcha-response': token, action, platform: PlatformUtils.getPlatform() } : undefined;
}

const getStorePurchases = <Answer = Fields>(
  customerId: string,
  tail = '',
  params?: Fields,
): Promise<Answer> =>
  send('get', pathOf(customerId, `/store-purchases${tail}`), {
    params: { ...params, lang: ConfigHelper.getLanguage() },
  });

const defaultStorePath = (customerId: string, storeId = ''): string =>
  pathOf(customerId, `/default-store${storeId && `/${encodeURIComponent(storeId)}`}`);

const changeCard = (
  method: 'patch' | 'delete',
  customerId: string,
  { id, version }: CustomerCard,
  data?: Fields,
): Promise<Fields> =>
  send(method, pathOf(customerId, `/saved-payments/${id}`), { headers: blHeaders.savedCard(version), data });

/** The shopper's own data at the Broadleaf customer service. */
export const BLCustomerRepository = {
  ...foreignOrders,
  ...orderHelp,

  // Customer
  /** Callers change this record and save it as a whole. */
  getCustomer: async (customerId: string) =>
    profileChanges.applyTo(await send<CustomerRecord>('get', pathOf(customerId), { expects: ['id'] })),
  updateCustomer: (data: CustomerRecord) =>
    profileChanges.noteSaved(send('put', pathOf(data.id), { data }), data),
  async updateCustomerForMyAccount(data: Fields & { id: string }, params?: Fields): Promise<CustomerRecord> {
    const captcha = await captchaFields('Login');
    const request = send<CustomerRecord>('put', pathOf(data.id, captcha && '/captcha'), {
      data: { ...data, ...captcha },
      params,
      // Each request with a new number sends a code, and a captcha token is valid once.
      isRepeatable: !data.phone && !captcha,
    });
    return profileChanges.noteSaved(request, data);
  },
  updateCustomerConsent: (data: Fields & { id: string }) =>
    send<CustomerRecord>('patch', pathOf(data.id, '/consent'), { data }),
  fetchAccountDeletionStatus: (id: string) =>
    send<{ isAccountOkToDelete?: boolean; isAccountDeletionInProgress?: boolean }>(
      'get',
      pathOf(id, '/deletion'),
    ),
  deleteCustomer: (id: string, data: { password: string; reasonCode: string }) =>
    send('delete', pathOf(id), {
      data: { ...data, client_id: ConfigHelper.getBroadleafClientID() },
      // After a lost response, the second call would be refused because the account is gone.
      isRepeatable: false,
    }),
  saveCustomerLocation: ({ customerId, areaCode }: { customerId: string; areaCode: string }) =>
    profileChanges.noteAfter(send('put', pathOf(customerId, '/location'), { data: { areaCode } }), () => ({
      selectedDeliveryArea: areaCode,
    })),

  // One-time codes. Phone numbers and codes stay out of the path, because logs keep it.
  async sendCustomerOtp(id: string): Promise<CodeAnswer> {
    const captcha = await captchaFields('Login');
    return send(captcha ? 'post' : 'get', pathOf(id, '/otp'), { data: captcha });
  },
  verifyCustomerOtp: (id: string, otp: string): Promise<CodeAnswer> =>
    send('post', pathOf(id, '/otp/check'), { data: { otp } }),
  async sendOtpToMobile(mobileNumber: string): Promise<CodeAnswer> {
    const url = `${SERVICE}/mobile-otp`;
    const captcha = await captchaFields('Signup');
    return captcha
      ? send('post', url, { data: { mobileNumber, ...captcha } })
      : send('get', url, { params: { mobileNumber } });
  },
  verifyMobileOtp: (data: { mobileNumber: string; otp: string }): Promise<CodeAnswer> =>
    send('post', `${SERVICE}/mobile-otp/check`, { data }),
  sendGiftCardOtp: ({ customerID, mobileNumber, payload }: GiftCardRequest): Promise<CodeAnswer> =>
    customerID
      ? send('put', pathOf(customerID, '/gift-card-otp'), { data: payload })
      : send('get', `${SERVICE}/gift-card-otp`, { params: { mobileNumber } }),
  verifyGiftCardOtp: (
    { customerID, mobileNumber, payload }: GiftCardRequest,
    otp: string,
  ): Promise<CodeAnswer> =>
    customerID
      ? send('put', pathOf(customerID, '/gift-card-otp/check'), { data: { ...payload, otp } })
      : send('post', `${SERVICE}/gift-card-otp/check`, { data: { mobileNumber, otp } }),

  // Newsletters
  async getSubscriptions(email: string): Promise<string[]> {
    const applications = await send<string[]>('get', `${SERVICE}/subscriptions`, {
      params: { email },
      expects: 'list',
      mayBeNone: true,
    });
    return subscriptions.applyTo({ [email]: applications })[email];
  },
  updateSubscriptions: (data: { email: string; language: 'english' | 'arabic'; applications: string[] }) =>
    subscriptions.noteAfter(
      send('post', `${SERVICE}/subscriptions`, { data, expects: ['subscriptionResult'] }),
      () => ({ [data.email]: data.applications }),
    ),

  /** A message to customer care. */
  postWriteToUsData: (data: Fields) => send('post', `${SERVICE}/tickets`, { data }),

  // Saved cards
  getCustomerSavedCards: (customerId: string) =>
    send<Fields[]>('get', pathOf(customerId, '/saved-payments'), {
      params: WHOLE_LIST,
      expects: 'list',
      isRepeatable: true,
    }),
  deleteSavedCard: (customerId: string, card: CustomerCard) =>
    cardChanges.noteRemovalAfter(changeCard('delete', customerId, card), card.id),
  setAsDefaultPaymentCard(customerId: string, card: CustomerCard) {
    const data = { defaultForOwner: true, toviUserId: card.toviUserId || undefined };
    const request = changeCard('patch', customerId, card, data);
    // The customer's record names it too.
    return profileChanges.noteAfter(cardChanges.noteDefaultAfter(request, card.id), () => ({
      defaultPaymentAccountId: card.id,
    }));
  },

  getWallet: (customerId: string, params?: Fields) =>
    send<Fields>('get', pathOf(customerId, '/wallet'), { params }),
  getWalletTransactions: (customerId: string, params: Fields) =>
    send<{ walletTransactions?: [] }>('get', pathOf(customerId, '/wallet/transactions'), {
      params,
      mayBeNone: 'missing',
    }),
  getPendingCashback: (customerId: string) =>
    send<Fields>('get', pathOf(customerId, '/wallet/pending-cashback'), { mayBeNone: 'missing' }),
  addWalletVoucher: (customerId: string, dcnId: string) =>
    send<Fields>('post', pathOf(customerId, '/wallet/vouchers'), { data: { dcnId }, expects: 'record' }),

  // Addresses
  listCustomerAddresses: (customerId: string, filter?: { cq: string }) =>
    send<CustomerPage>('get', pathOf(customerId, '/addresses'), {
      params: { ...WHOLE_LIST, ...filter, lang: ConfigHelper.getLanguage() },
      mayBeNone: 'missing',
    }),
  addCustomerAddress: (customerId: string, data: Fields) =>
    send<Fields>('post', pathOf(customerId, '/addresses'), { data }),
  updateCustomerAddress: (customerId: string, addressId: string, data: Fields) =>
    send<Fields>('put', pathOf(customerId, `/addresses/${addressId}`), { data, isRepeatable: true }),
  deleteCustomerAddress: (customerId: string, addressId: string) =>
    send('delete', pathOf(customerId, `/addresses/${addressId}`)),

  // Purchases in stores
  getOfflineOrderList: (customerId: string, params?: Fields) => getStorePurchases(customerId, '', params),
  getOfflineConceptList: (customerId: string) =>
    getStorePurchases<{ offlineConceptsData?: { name: string; value: string }[] }>(customerId, '/brands'),
  getInStorePurchaseDetailsData: (customerId: string, orderNumber: string) =>
    getStorePurchases(customerId, `/${encodeURIComponent(orderNumber)}`),
  getOfflineReceiptDetails: (customerId: string, orderNumber: string) =>
    getStorePurchases<{ items?: { name: string; quantity: number; totalPrice: number }[] }>(
      customerId,
      `/${encodeURIComponent(orderNumber)}/receipt`,
    ),

  // Pickup stores
  saveStoreLocationId: (customerId: string, storeId: string) =>
    send('post', defaultStorePath(customerId, storeId)),
  /** The one store of this shop, in the shape of the list that Hybris has for all its brands. */
  async getDefaultStoreLocation(customerId: string) {
    const store = await send<Fields | undefined>('get', defaultStorePath(customerId), {
      params: { lang: ConfigHelper.getLanguage() },
      expects: 'nothing',
      mayBeNone: true,
    });
    const storeName = String(store?.name ?? '');
    // Some stores are named after their place.
    const isBrand = sellsIn(storeName.toLowerCase(), ConfigHelper.getCountryCode());
    const name = isBrand ? storeName : ConfigHelper.getConceptName();
    return [{ concept: { code: name.toUpperCase(), name }, defaultPOS: store ?? {} }];
  },
};
