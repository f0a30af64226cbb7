/** The Hybris back end never removes lines by itself. */
export const RemovedItemsNote = (_props: { cart: object }) => null;
