/** The commerce back end keeps what is sold out among the lines, where the shopper sees it. */
export const UnavailableItems = (_props: { cart: object }) => null;
