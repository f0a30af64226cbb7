/** The engine is asked about baskets of the commerce back end only. */
export const BasketRails = () => null;
