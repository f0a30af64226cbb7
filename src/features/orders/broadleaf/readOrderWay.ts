import { wayCodes } from '../waysToPay';

/** How an order was paid. Orders may call cash on delivery as Hybris does. */
export const readOrderWay = (code?: string): { code?: string } => ({
  code: code === 'COD_PAYMENT_MODE' ? wayCodes.COD : code,
});
