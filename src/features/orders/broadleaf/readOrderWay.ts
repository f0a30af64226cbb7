import { wayCodes } from '../waysToPay';

interface OrderWay {
  code?: string;
  name?: string;
}

/** How an order was paid. Orders may call cash on delivery as Hybris does. */
export const readOrderWay = (way: OrderWay = {}): OrderWay => ({
  ...way,
  code: way.code === 'COD_PAYMENT_MODE' ? wayCodes.COD : way.code,
});
