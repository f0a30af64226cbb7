/** Nobody comes here without the delivery step. */
export const DeliveryChoice = (): null => null;
