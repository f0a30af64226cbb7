import { ApiClientError } from '@/api/ApiClientError';
import { classifyFailure } from '@/api/classifyFailure';
import { isRefused } from '@/api/isRefused';
import { backEndReason } from '@/api/messageForShopper';
import { unifyResponse } from '@/api/unifyTypes';
import { isPaymentAwaited } from '@/features/cart/isPaymentAwaited';
import { isReadCartMissing } from '@/features/cart/missingCart';
import { readValidation } from '@/features/cart/models/CartValidation';
import type { Stage } from '@/features/cart/services/ordersAwaitingOutcome';
import type { RefusedArticles } from '@/features/cart/state/CartRequests';
import {
  FAILED_INVENTORY_CHECK,
  findRefusedArticles,
  PaymentFailureCode,
} from '@/features/orders/paymentFailures';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import type { Ending } from './endOfPayment';
import { readOrderState } from './readOrderOfCart';

type Json = Record<string, unknown>;

interface OrderFacts {
  /** Reason for the refusal; empty when the order was never sent. */
  code?: string;
  refusedArticles?: RefusedArticles;
  /** The order as the back end sends it. */
  order?: Json;
}

/** A payment that goes on at the page of a bank or another company, as HTML or an address. */
export interface OpenPayment {
  kind: 'gateway';
  html?: string;
  url?: string;
  /** Some back ends make the order before it is paid. */
  order?: Json;
}

/** What a response, or the bank's page, says of an order. */
export type OrderOutcome = OpenPayment | ClosedPayment;

interface ClosedPayment extends OrderFacts {
  kind: Exclude<Stage, 'sent' | 'gateway'>;
}

/** What the shopper hears of an order. */
export interface EndedOrder extends OrderFacts {
  kind: Ending;
  /** Opens the order when a guest sent it. */
  guestToken?: string;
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

/** Finds a refusal inside a response with a success status. */
export function findValidationProblem(response: object): ClosedPayment | undefined {
  const validation = readValidation(response);
  const [problem] = validation.globalErrors;
  if (!problem) return undefined;
  const code = problem.statusCode || PaymentFailureCode.PaymentGeneralError;
  return { kind: 'refused', code, refusedArticles: findRefusedArticles(validation) };
}

/** Some of the order's fields stand beside it in the response. */
function readPlacedOrder(response: HybrisResponse): Json | undefined {
  const { order, isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn } =
    response;
  return (
    order && { isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn, ...order }
  );
}

const DECLINED: OrderOutcome = { kind: 'refused', code: PaymentFailureCode.PaymentGeneralError };

/** A successful answer may still hold an order whose payment has failed. */
const toPlacedOutcome = (order?: Json): OrderOutcome =>
  order && readOrderState(order) === 'open' ? DECLINED : { kind: 'placed', order };

/** A payment that is being checked. Without its order, the shop may not have heard of it yet. */
const toPendingOutcome = (order?: Json): OrderOutcome => ({ kind: order ? 'pending' : 'authorized', order });

function readHybrisOutcome(response: HybrisResponse): OrderOutcome {
  const order = readPlacedOrder(response);
  const { paymentStatus, encodedHtml, isRedirectURL, redirectURL } =
    readValidation(response).authorizationResult;
  const refusal = findValidationProblem(response);
  if (refusal?.code === PaymentFailureCode.PaymentPendingStatus) return toPendingOutcome(order);
  if (refusal) return refusal;
  if (paymentStatus === 'FORWARD') {
    return { kind: 'gateway', html: encodedHtml, url: isRedirectURL ? redirectURL : undefined, order };
  }
  // Some shops make the order before it is paid, so it proves nothing beside another word.
  const isPlaced = paymentStatus ? /^success$/i.test(paymentStatus) : order !== undefined;
  if (isPlaced) return toPlacedOutcome(order);
  return isRefused({ status: paymentStatus }) ? DECLINED : { kind: 'unanswered', order };
}

/** Some services send only this text, and no error type. */
const SOLD_OUT = 'no longer has available inventory';

function readBroadleafOutcome(response: BroadleafResponse): OrderOutcome {
  const { cart, failureType, awaitingPaymentResult, resStatus } = response;
  const success = flagOf(response.success);
  const isAwaited = flagOf(awaitingPaymentResult) && resStatus === 200 && isPaymentAwaited(cart);
  if (isAwaited || failureType === 'PENDING' || failureType === 'REQUESTED') return toPendingOutcome(cart);
  if (success) return toPlacedOutcome(cart);
  if (!failureType) return success === false ? DECLINED : { kind: 'unanswered' };
  if (failureType !== 'PAYMENT_REQUIRES_3DS_VERIFICATION') return { kind: 'refused', code: failureType };
  // Some gateways escape the address for HTML.
  const url = response.paymentTransactionFailureDetails?.[0]?.threeDSecureVerificationUrl?.replaceAll(
    'amp;',
    '',
  );
  return { kind: 'gateway', html: response.encodedHtml, url, order: cart };
}

/** Reads any response to placing an order, from either back end or a return page. An unreadable one counts as none. */
export function readOrderOutcome(response: unknown): OrderOutcome {
  // `ApiClient` has done this for a response, but not for an error or a return page.
  const json: Json = unifyResponse(Object(response));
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
  return { kind: 'unanswered' };
}

/**
 * Result of an order after a failed call. Only an error from the back end itself refuses it; a proxy's page, a time-out
 * or a broken connection leave it open.
 */
export function readErrorOutcome(error: unknown): OrderOutcome {
  const { original, errors = [] } = error instanceof ApiClientError ? error.details : {};
  const outcome = readOrderOutcome(original);
  if (outcome.kind !== 'unanswered') return outcome;
  const types = [(original as { type?: string } | undefined)?.type, errors[0]?.type];
  const code = backEndReason(error) || types.find(Boolean);
  const failure = classifyFailure(error);
  if (failure === 'unanswered') return outcome;
  // Another phone may have ordered the cart. At Broadleaf, a card may be what is missing.
  const isCartGone = (isHybris || types.includes('CartError')) && isReadCartMissing(error);
  return !code || failure === 'faulted' || isCartGone ? { kind: 'stopped' } : { kind: 'refused', code };
}
