/** At Hybris nobody skips the delivery step. */
export const DeliveryIfStepSkipped = (): null => null;
