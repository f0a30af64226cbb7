/** The Hybris checkout never skips the delivery step. */
export const knownDelivery = async (): Promise<object | undefined> => undefined;
