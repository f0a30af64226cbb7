import type { orderReturnRefund as english } from '../en/orderReturnRefund';
import type { Translated } from '../TextKey';

export const orderReturnRefund: Translated<typeof english> = {};
