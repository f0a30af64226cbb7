import { PAYMENT_FAILURE_TYPE } from '@/api/HttpConstants';
import { unifyTypes } from '@/api/unifyTypes';
import { type CartValidation, readValidation } from '@/features/cart/models/CartValidation';
import { PaymentFailureCode, stockErrorCodes } from '@/features/orders/paymentFailures';
import { wayCodes } from '@/features/orders/waysToPay';
import { flagOf } from '@/utils/flagOf';

type Json = Record<string, unknown>;

/**
 * Result of an order. "refused": the back end said so explicitly, or the order was never sent. "open": the cart has not
 * been ordered so far. "unknown": the order may exist, or still arrive.
 */
export interface OrderOutcome {
  kind: 'placed' | 'pending' | 'gateway' | 'refused' | 'open' | 'unknown';
  /** Reason for the refusal; empty when the order was never sent. */
  code?: string;
  /** True when the back end has finished, so that the cart shows whether it was ordered. */
  isPaymentEnded?: boolean;
  /** True when the order exists but could not be loaded: its number is unknown, and whether it needs a code. */
  isOrderNotLoaded?: boolean;
  /** Next page of the payment, as HTML or an address. */
  html?: string;
  url?: string;
  /** The order as the back end sends it. */
  order?: Json;
  /** Opens the order when a guest sent it. */
  guestToken?: string;
  /** Articles that are no longer there. */
  soldOutCodes?: string[];
}

interface HybrisResponse {
  cartValidationResponse?: object;
  order?: Json;
  isCrossBorderTransaction?: boolean;
  deliveryEstimateMessage?: string;
  thresholdValueForQualifyingTrxn?: number;
}

interface BroadleafResponse {
  success?: boolean;
  cart?: Json;
  failureType?: string;
  encodedHtml?: string;
  paymentTransactionFailureDetails?: { threeDSecureVerificationUrl?: string }[];
  awaitingPaymentResult?: boolean;
  resStatus?: number;
}

function findSoldOutCodes({ globalErrors, cartEntryErrors }: CartValidation): string[] {
  const codes = [
    ...cartEntryErrors.map(({ value }) => value.addedProductCode),
    ...globalErrors
      .filter(({ statusCode }) => stockErrorCodes.includes(statusCode))
      .flatMap(({ params }) => params),
  ];
  return [...new Set(codes.map(String))].filter(Boolean);
}

/** Finds a refusal inside a response with a success status. */
export function findValidationProblem(response: object): OrderOutcome | undefined {
  const validation = readValidation(response);
  const [problem] = validation.globalErrors;
  return (
    problem && {
      kind: 'refused',
      code: problem.statusCode || PaymentFailureCode.PaymentGeneralError,
      soldOutCodes: findSoldOutCodes(validation),
    }
  );
}

/** Some of the order's fields stand beside it in the response. */
function readPlacedOrder(response: HybrisResponse): Json | undefined {
  const { order, isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn } =
    response;
  return (
    order && { isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn, ...order }
  );
}

function readHybrisOutcome(response: HybrisResponse): OrderOutcome {
  const order = readPlacedOrder(response);
  const { paymentStatus, encodedHtml, isRedirectURL, redirectURL } =
    readValidation(response).authorizationResult;
  const refusal = findValidationProblem(response);
  if (refusal?.code === PaymentFailureCode.PaymentPendingStatus) return { kind: 'pending', order };
  if (refusal) return refusal;
  if (paymentStatus === 'FORWARD') {
    return { kind: 'gateway', html: encodedHtml, url: isRedirectURL ? redirectURL : undefined };
  }
  return paymentStatus === 'SUCCESS' || order ? { kind: 'placed', order } : { kind: 'unknown' };
}

const { PAYMENT_3DS_VERIFICATION, FAILED_INVENTORY_CHECK, PENDING, REQUESTED } = PAYMENT_FAILURE_TYPE;

/** Some services send only this text, and no error type. */
const SOLD_OUT = 'no longer has available inventory';

/** True for a cart that is becoming an order. */
export const isBeingPlaced = (status: unknown): boolean =>
  status === 'SUBMISSION_IN_PROGRESS' || status === 'AWAITING_PAYMENT_RESULT';

function readBroadleafOutcome(response: BroadleafResponse): OrderOutcome {
  const { cart, failureType, awaitingPaymentResult, resStatus } = response;
  const success = flagOf(response.success);
  const isAwaited = flagOf(awaitingPaymentResult) && resStatus === 200 && isBeingPlaced(cart?.status);
  if (isAwaited || failureType === PENDING || failureType === REQUESTED)
    return { kind: 'pending', order: cart };
  if (success) return { kind: 'placed', order: cart };
  if (!failureType) {
    return success === false
      ? { kind: 'refused', code: PaymentFailureCode.PaymentGeneralError }
      : { kind: 'unknown' };
  }
  if (failureType !== PAYMENT_3DS_VERIFICATION) return { kind: 'refused', code: failureType };
  // Some gateways escape the address for HTML.
  const url = response.paymentTransactionFailureDetails?.[0]?.threeDSecureVerificationUrl?.replaceAll(
    'amp;',
    '',
  );
  return { kind: 'gateway', html: response.encodedHtml, url };
}

/** Result for an ordered cart whose order can't be loaded. With cash, no payment can be pending. */
export const guessOutcomeFromWay = (wayCode: string): OrderOutcome => ({
  kind: wayCode === wayCodes.COD ? 'placed' : 'pending',
});

/** Reads any response to placing an order, from either back end or a return page. An unreadable one is "unknown". */
export function readOrderOutcome(response: unknown): OrderOutcome {
  // `ApiClient` has done this for a response, but not for an error or a return page.
  const json: Json = unifyTypes(Object(response));
  try {
    if (json.cartValidationResponse || json.order) return readHybrisOutcome(json);
    if (!flagOf(json.success) && JSON.stringify(json).includes(SOLD_OUT)) {
      return { kind: 'refused', code: FAILED_INVENTORY_CHECK };
    }
    if ('success' in json || 'failureType' in json || 'awaitingPaymentResult' in json) {
      return readBroadleafOutcome(json);
    }
  } catch {
    // Not a response of either back end.
  }
  return { kind: 'unknown' };
}
