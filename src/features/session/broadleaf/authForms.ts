import { ConfigHelper } from '@/config/ConfigHelper';
import { CookieManager } from './CookieManager';

const SCOPES = ['USER', 'CUSTOMER_USER', 'INVENTORY_SUMMARY', 'CUSTOMER', 'SHIPPING_RATES'].join('%20');

export interface BLRegistration {
  email: string;
  firstName: string;
  lastName: string;
  password: string;
  /** Dialling code and number. */
  mobile: string;
  /** The code that confirmed the number. */
  otp?: string;
  ovantiAccountAction: 'claim' | 'create';
  dateOfBirthDay?: string;
  dateOfBirthMonth?: string;
  dataProcessingConsent?: boolean;
  receiveNewsletter?: boolean;
}

export const clientId = (): string => ConfigHelper.getBroadleafClientID();

/** Proves that a form comes from the server's own page. */
export const csrfToken = (): string => CookieManager.getCookie('XSRF-TOKEN') ?? '';

/** The page that an authorise request and its token request both name. */
export const redirectUri = (host: string): string => `${host}/silent-callback.html`;

/** The values are encoded already. */
export const authorizeQuery = (host: string, state: string): string =>
  [
    `client_id=${clientId()}`,
    `redirect_uri=${encodeURIComponent(redirectUri(host))}`,
    'response_type=code',
    `scope=${SCOPES}`,
    `state=${state}`,
  ].join('&');

export function registrationForm(registration: BLRegistration, host: string): Record<string, string> {
  const { email, firstName, lastName, password, mobile, otp = '', ovantiAccountAction } = registration;
  const { dateOfBirthDay, dateOfBirthMonth = '', dataProcessingConsent, receiveNewsletter } = registration;
  return {
    _csrf: csrfToken(),
    email,
    firstName,
    lastName,
    password,
    'password-clear': password,
    mobileNumber: mobile,
    passwordConfirmation: password,
    otp,
    returnTo: `${host}/`,
    preview: 'false',
    client_id: clientId(),
    ovantiAccountAction,
    ...(dateOfBirthDay && { dateOfBirthDay, dateOfBirthMonth }),
    ...(dataProcessingConsent !== undefined && { dataProcessingConsent: String(dataProcessingConsent) }),
    ...(receiveNewsletter !== undefined && { receiveNewsletter: String(receiveNewsletter) }),
  };
}
