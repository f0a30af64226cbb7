/** This root always asks how an order is to come. */
export const knownDelivery = async (): Promise<object | undefined> => undefined;
