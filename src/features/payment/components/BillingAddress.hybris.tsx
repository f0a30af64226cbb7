/** Hybris cards need no billing address. */
export const BillingAddress = () => null;
