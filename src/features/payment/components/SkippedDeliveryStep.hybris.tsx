/** At Hybris nobody skips the delivery step. */
export const SkippedDeliveryStep = (): null => null;
