import { channel } from '@/utils/channel';
import type { ApiClientError } from './ApiClientError';
import { errorEntries, type FailureFacts } from './callFacts';
import { callNames } from './callNames';
import { isSignInRefused } from './sessionRefusals';

export type ApiReport =
  /** Every failed call, for product analytics. */
  | { kind: 'apiError'; apiError: FailureFacts; message: string }
  /** Reported once for each error that the back end names. */
  | { kind: 'backEndError'; endPoint: string; errorCode: string; traceId: string; message: string }
  | { kind: 'outOfStock'; productCode: string; eventName: 'pdp_add_cart_low_qty' }
  /** The back end does not serve this country. */
  | { kind: 'unsupportedBackEnd'; deviceID: string };

/** Analytics and monitoring learn of failures only through this channel. */
export const apiReports = channel<ApiReport>('API reports');

const { login, loginWithFacebook, guestLogin } = callNames.users;
const SIGN_IN_CALLS = [login, loginWithFacebook, guestLogin];

/** A mistyped password is no fault of the back end. */
const isMistypedPassword = ({ apiName, status }: FailureFacts): boolean =>
  SIGN_IN_CALLS.includes(apiName) && isSignInRefused({ status });

export function reportApiFailure({ apiError, details, message }: ApiClientError): void {
  if (!apiError) return;
  apiReports.send({ kind: 'apiError', apiError, message });
  if (isMistypedPassword(apiError)) return;

  for (const { type = '', subject = '' } of errorEntries(details.original)) {
    if (type === 'InsufficientStockError') {
      apiReports.send({ kind: 'outOfStock', productCode: subject, eventName: 'pdp_add_cart_low_qty' });
    } else {
      apiReports.send({
        kind: 'backEndError',
        endPoint: apiError.apiName || apiError.path || 'no url',
        errorCode: apiError.status ? String(apiError.status) : 'no error code',
        traceId: apiError.traceId,
        message: type,
      });
    }
  }
}
