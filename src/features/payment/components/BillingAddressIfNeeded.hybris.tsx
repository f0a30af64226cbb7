/** Hybris cards need no billing address. */
export const BillingAddressIfNeeded = () => null;
