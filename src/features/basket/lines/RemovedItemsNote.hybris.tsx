/** The Hybris back end only names removed lines when it refuses the checkout. */
export const RemovedItemsNote = (_props: { cart: object }) => null;
