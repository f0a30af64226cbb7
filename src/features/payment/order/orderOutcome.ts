import { PAYMENT_FAILURE_TYPE } from '@/api/HttpConstants';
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
  hasFinished?: boolean;
  /** True when the order exists but could not be loaded: its number is unknown, and whether it needs a code. */
  isUnread?: boolean;
  /** Next page of the payment, as HTML or an address. */
  html?: string;
  url?: string;
  /** The order as the back end tells it. */
  order?: Json;
  /** Opens the order when a guest sent it. */
  guestToken?: string;
  /** Articles that are no longer there. */
  params?: string[];
}

interface HybrisAnswer {
  cartValidationResponse?: object;
  order?: Json;
  isCrossBorderTransaction?: boolean;
  deliveryEstimateMessage?: string;
  thresholdValueForQualifyingTrxn?: number;
}

interface BroadleafAnswer {
  success?: boolean;
  cart?: Json;
  failureType?: string;
  encodedHtml?: string;
  paymentTransactionFailureDetails?: { threeDSecureVerificationUrl?: string }[];
  awaitingPaymentResult?: boolean;
  resStatus?: number;
}

function soldOutIn({ globalErrors, cartEntryErrors }: CartValidation): string[] {
  const named = [
    ...cartEntryErrors.map(({ value }) => value.addedProductCode),
    ...globalErrors
      .filter(({ statusCode }) => stockErrorCodes.includes(statusCode))
      .flatMap(({ params }) => params),
  ];
  return [...new Set(named.map(String))].filter(Boolean);
}

/** Finds a refusal inside an answer with a success status. */
export function refusalIn(answer: object): OrderOutcome | undefined {
  const validation = readValidation(answer);
  const [problem] = validation.globalErrors;
  return (
    problem && {
      kind: 'refused',
      code: problem.statusCode || PaymentFailureCode.PaymentGeneralError,
      params: soldOutIn(validation),
    }
  );
}

/** Some of the order's fields stand beside it in the answer. */
function orderIn(answer: HybrisAnswer): Json | undefined {
  const { order, isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn } =
    answer;
  return (
    order && { isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn, ...order }
  );
}

function fromHybris(answer: HybrisAnswer): OrderOutcome {
  const order = orderIn(answer);
  const { paymentStatus, encodedHtml, isRedirectURL, redirectURL } =
    readValidation(answer).authorizationResult;
  const refusal = refusalIn(answer);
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

function fromBroadleaf(answer: BroadleafAnswer): OrderOutcome {
  const { cart, failureType, awaitingPaymentResult, resStatus } = answer;
  const success = flagOf(answer.success);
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
  const url = answer.paymentTransactionFailureDetails?.[0]?.threeDSecureVerificationUrl?.replaceAll(
    'amp;',
    '',
  );
  return { kind: 'gateway', html: answer.encodedHtml, url };
}

/** Result for an ordered cart whose order can't be loaded. With cash, no payment can be pending. */
export const orderedUnseen = (wayCode: string): OrderOutcome => ({
  kind: wayCode === wayCodes.COD ? 'placed' : 'pending',
});

function readOutcome(answer: object): OrderOutcome {
  const { cartValidationResponse, order } = answer as HybrisAnswer;
  if (cartValidationResponse || order) return fromHybris(answer as HybrisAnswer);
  if (!('success' in answer && flagOf(answer.success)) && JSON.stringify(answer).includes(SOLD_OUT)) {
    return { kind: 'refused', code: FAILED_INVENTORY_CHECK };
  }
  if ('success' in answer || 'failureType' in answer || 'awaitingPaymentResult' in answer) {
    return fromBroadleaf(answer as BroadleafAnswer);
  }
  return { kind: 'unknown' };
}

/** Reads any answer to placing an order, from either back end or a return page. An unreadable one is "unknown". */
export function outcomeOf(answer: unknown): OrderOutcome {
  try {
    return readOutcome(Object(answer));
  } catch {
    return { kind: 'unknown' };
  }
}
