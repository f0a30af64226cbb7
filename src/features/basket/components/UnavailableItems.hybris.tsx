/** The commerce back end takes nothing out by itself. */
export const UnavailableItems = (_props: { cart: object }) => null;
