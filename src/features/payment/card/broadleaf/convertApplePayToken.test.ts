import { expect, test } from 'vitest';
import { convertApplePayToken } from './convertApplePayToken';

test('each part of the phone’s payment token goes to the checkout under its own name', () => {
  const header = { ephemeralPublicKey: 'key', publicKeyHash: 'hash', transactionId: 'transaction' };
  const paymentData = { data: 'encrypted', signature: 'signed', version: 'EC_v1', header };
  const paymentMethod = { displayName: 'Visa 1111', network: 'Visa', type: 'credit' };
  expect(convertApplePayToken({ applePayPaymentInfo: { token: { paymentData, paymentMethod } } })).toEqual({
    data: 'encrypted',
    display_name: 'Visa 1111',
    ephemeral_public_key: 'key',
    network: 'Visa',
    public_key_hash: 'hash',
    signature: 'signed',
    transaction_id: 'transaction',
    type: 'credit',
    version: 'EC_v1',
  });
});
