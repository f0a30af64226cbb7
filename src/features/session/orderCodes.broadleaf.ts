import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import type { CodeAnswer } from '@/features/account/broadleaf/BLCustomerRepository';

interface OrderRequest {
  orderID: string;
  /** Opens a guest's order. */
  guestToken?: string;
}

const send = (method: string, { orderID, guestToken }: OrderRequest, data?: object): Promise<CodeAnswer> =>
  BLCheckoutClient.request<CodeAnswer>(
    { method, url: `api/checkout/orders/${encodeURIComponent(orderID)}/otp`, data },
    { headers: blHeaders.cart({ guestToken }), expects: 'record' },
  );

/** Codes that confirm an order which is paid on delivery. The code stays out of the address, which is logged. */
export const orderCodes = {
  resendOTP: (order: OrderRequest) => send('get', order),
  otpVerification: ({ otp, ...order }: OrderRequest & { otp: string }) => send('post', order, { otp }),
};
