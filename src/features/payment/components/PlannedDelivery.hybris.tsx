/** At Hybris every shopper comes through the delivery step. */
export const PlannedDelivery = (): null => null;
