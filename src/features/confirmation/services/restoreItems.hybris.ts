/** Nothing is taken out of a cart here before it is ordered. */
export const restoreItems = async (_cartId: string): Promise<void> => {};
