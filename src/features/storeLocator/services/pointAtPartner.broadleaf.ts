/** Broadleaf asks the checkout service instead of the partner. */
export const pointAtPartner = (_url: string): void => {};
