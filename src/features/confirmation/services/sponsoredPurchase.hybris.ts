/** The network does not ask for the purchases of these shops. */
export const reportSponsoredPurchase = async (_placed: object): Promise<void> => {};
