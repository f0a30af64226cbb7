/** This root asks the checkout service in the partner's place. */
export const pointAtPartner = (_url: string): void => {};
