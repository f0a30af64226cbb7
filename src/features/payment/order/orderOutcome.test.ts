import { expect, test } from 'vitest';
import { ApiClientError } from '@/api/ApiClientError';
import { errorEntries } from '@/api/callFacts';
import { DISCONTINUED, OUT_OF_STOCK } from '@/features/orders/paymentFailures';
import { readErrorOutcome, readOrderOutcome } from './orderOutcome';

const hybris = (paymentStatus?: string, statusCode?: string, more = {}) => ({
  ...more,
  cartValidationResponse: {
    globalErrors: statusCode ? [{ statusCode }] : [],
    authorizationResult: { paymentStatus, isRedirectURL: true, redirectURL: 'https://bank' },
  },
});
const verification = (threeDSecureVerificationUrl?: string) => ({
  success: false,
  failureType: 'PAYMENT_REQUIRES_3DS_VERIFICATION',
  paymentTransactionFailureDetails: [{ threeDSecureVerificationUrl }],
});
const order = { code: '1' };

test.each([
  ['an order', hybris('SUCCESS', undefined, { order }), { kind: 'placed', order }],
  [
    'an order and further facts beside it',
    hybris('SUCCESS', undefined, { order, isCrossBorderTransaction: true }),
    { kind: 'placed', order: { code: '1', isCrossBorderTransaction: true } },
  ],
  ['an order alone', { order }, { kind: 'placed', order }],
  [
    'a payment on hold',
    hybris(undefined, 'checkout.payment.pending.issue', { order }),
    { kind: 'pending', order },
  ],
  ['a page of the bank', hybris('FORWARD'), { kind: 'gateway', url: 'https://bank' }],
  [
    'a page of the bank and an error',
    hybris('FORWARD', 'loyalty.redeem.failed'),
    { kind: 'refused', code: 'loyalty.redeem.failed' },
  ],
  [
    'sold-out articles in two lists, and one that is no longer sold',
    {
      cartValidationResponse: {
        globalErrors: [
          { statusCode: 'product.outofstock.error.msg', params: ['2', '3'] },
          { statusCode: 'product.discontinued.error.msg', params: ['4'] },
        ],
        cartEntryErrors: [{ value: { addedProductCode: '1' } }, { value: { addedProductCode: '2' } }, {}],
      },
    },
    {
      kind: 'refused',
      refusedArticles: { 1: OUT_OF_STOCK, 2: OUT_OF_STOCK, 3: OUT_OF_STOCK, 4: DISCONTINUED },
    },
  ],
  ['neither an order nor a reason', hybris(), { kind: 'unanswered' }],
  ['a failed payment of an order', hybris('FAILED', undefined, { order }), { kind: 'refused' }],
  ['an order that was never paid', { order: { ...order, status: 'PAYMENT_FAILED' } }, { kind: 'refused' }],
  [
    'an order that comes before its payment',
    hybris('FORWARD', undefined, { order }),
    { kind: 'gateway', order },
  ],

  ['a placed cart', { success: true, cart: order }, { kind: 'placed', order }],
  [
    'a placed cart that was never paid',
    { success: true, cart: { ...order, status: 'PAYMENT_FAILED' } },
    { kind: 'refused' },
  ],
  [
    'a placed cart with numbers as texts, as a bank’s page may have it',
    { success: true, cart: { cartItems: [{ quantity: '2' }] } },
    { kind: 'placed', order: { cartItems: [{ quantity: 2 }] } },
  ],
  [
    'an HTML-encoded address',
    verification('https://bank?a=1&amp;b=2'),
    { kind: 'gateway', url: 'https://bank?a=1&b=2' },
  ],
  [
    'null for what the order doesn’t have',
    { success: true, cart: { code: '1', storeCreditAmount: null } },
    { kind: 'placed', order },
  ],
  [
    'a requested payment',
    { success: false, failureType: 'REQUESTED', cart: order },
    { kind: 'pending', order },
  ],
  [
    'a cart that is being submitted',
    { awaitingPaymentResult: true, resStatus: 200, cart: { status: 'SUBMISSION_IN_PROGRESS' } },
    { kind: 'pending' },
  ],
  [
    'an awaited payment, with its status as a text',
    {
      success: false,
      awaitingPaymentResult: true,
      resStatus: '200',
      cart: { status: 'AWAITING_PAYMENT_RESULT' },
    },
    { kind: 'pending' },
  ],
  [
    'a cart whose submission failed',
    {
      success: false,
      awaitingPaymentResult: true,
      resStatus: 500,
      cart: { status: 'SUBMISSION_IN_PROGRESS' },
    },
    { kind: 'refused' },
  ],
  [
    'an exceeded limit',
    { success: false, failureType: 'COD_THRESHOLD_EXCEEDED' },
    { kind: 'refused', code: 'COD_THRESHOLD_EXCEEDED' },
  ],

  [
    'a message about a sold-out article',
    { type: 'VALIDATION', errors: [{ message: 'SKU 7 no longer has available inventory' }] },
    { kind: 'refused', code: 'FAILED_INVENTORY_CHECK' },
  ],

  ['null in its fields', { success: null, failureType: null }, { kind: 'unanswered' }],
  ['nothing', undefined, { kind: 'unanswered' }],
  ['a web page', '<!doctype html>', { kind: 'unanswered' }],
  ['something else', {}, { kind: 'unanswered' }],
])('the outcome of an order is read from a response with %s', (_, response, outcome) => {
  const { order: readOrder, ...facts } = readOrderOutcome(response);
  expect({ order: readOrder, ...facts }).toMatchObject(outcome);
  expect(JSON.stringify(readOrder ?? {})).not.toContain('null');
});

test.each([
  [
    'without a reason ends the wait',
    409,
    { status: 409, error: 'Conflict', path: '/orders' },
    { kind: 'stopped' },
  ],
  [
    'with a reason gives it',
    400,
    { errors: [{ type: 'ValidationError', message: 'SAVE20 has ended' }] },
    { kind: 'refused', code: 'SAVE20 has ended' },
  ],
  ['of a gateway leaves the order open', 504, { message: 'Gateway time-out' }, { kind: 'unanswered' }],
])('a failed call %s', (_, statusCode, original, outcome) => {
  const error = new ApiClientError('', { statusCode, original, errors: errorEntries(original) });
  expect(readErrorOutcome(error)).toEqual(outcome);
});
