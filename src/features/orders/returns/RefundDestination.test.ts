import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import {
  OrderRefundDestinationDetails,
  optionForMode,
  REFUND_TO_WALLET,
  sourceOption,
} from './RefundDestination';

test.each([
  // The wallet has other words, and may come first.
  ['CREDIT_CARD', ['OVANTIPAY', 'CREDIT_CARD'], 'CREDIT_CARD', 'OVANTIPAY'],
  ['CREDIT_CARD', ['WALLET', 'CREDIT_CARD'], 'CREDIT_CARD', 'WALLET'],
  ['TABBY', ['E_MONEY', 'DEBIT_CARD', 'TABBY'], 'TABBY', REFUND_TO_WALLET],
  ['CREDIT_CARD', ['OVANTIPAY'], undefined, 'OVANTIPAY'],
  // It paid, so it is the way back.
  ['WALLET', ['WALLET', REFUND_TO_WALLET], 'WALLET', REFUND_TO_WALLET],
  // It has no other way back.
  [REFUND_TO_WALLET, [REFUND_TO_WALLET], undefined, REFUND_TO_WALLET],
  // The payment has another word here.
  ['TABBY_INSTALLMENTS', ['MY_CREDIT', 'TABBYOMS'], 'TABBYOMS', REFUND_TO_WALLET],
  ['TAMARA', ['E_MONEY', 'CREDIT_CARD'], 'CREDIT_CARD', REFUND_TO_WALLET],
  ['COD', ['E_MONEY'], undefined, REFUND_TO_WALLET],
  ['CREDIT_CARD', [], 'CREDIT_CARD', REFUND_TO_WALLET],
  ['COD', [], undefined, REFUND_TO_WALLET],
  // Nobody could choose it.
  ['CREDIT_CARD', [''], undefined, REFUND_TO_WALLET],
])('an order paid by %s with the refund options %j goes back to %s', (paidBy, modes, source, wallet) => {
  const details = readModel(OrderRefundDestinationDetails, {
    paidBy,
    refundOptions: modes.map((mode) => ({ mode })),
  });
  expect(sourceOption(details)?.mode).toBe(source);
  expect(optionForMode(REFUND_TO_WALLET, details).mode).toBe(wallet);
});
