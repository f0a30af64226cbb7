/** At Hybris nobody skips the delivery step. */
export const EditableDelivery = (): null => null;
