/** At Hybris every shopper comes through the delivery step. */
export const DeliveryChoice = (): null => null;
