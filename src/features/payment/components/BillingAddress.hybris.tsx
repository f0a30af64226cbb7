/** These shoppers' cards go without one. */
export const BillingAddress = () => null;
