/** The Hybris back end never removes lines by itself. */
export const UnavailableItems = (_props: { cart: object }) => null;
