import type { ApplePayAnswer } from '@/platform/ApplePayTypes';

/** Converts the answer of the phone's payment sheet for the checkout. */
export function convertApplePayToken(answer: ApplePayAnswer) {
  const { paymentData, paymentMethod } = answer.applePayPaymentInfo?.token ?? {};
  const header = paymentData?.header;
  return {
    data: paymentData?.data ?? '',
    display_name: paymentMethod?.displayName ?? '',
    ephemeral_public_key: header?.ephemeralPublicKey ?? '',
    network: paymentMethod?.network ?? '',
    public_key_hash: header?.publicKeyHash ?? '',
    signature: paymentData?.signature ?? '',
    transaction_id: header?.transactionId ?? '',
    type: paymentMethod?.type ?? '',
    version: paymentData?.version ?? '',
  };
}
