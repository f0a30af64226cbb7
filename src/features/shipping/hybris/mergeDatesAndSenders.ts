import type { DeliveryAnswer } from '@/features/cart/hybris/DeliveryRepository';

type Json = Record<string, unknown>;

/** The cart with the new delivery dates, and with the lines that a store sends: none if the response lists no lines. */
export function mergeDatesAndSenders(
  cart: Json,
  { deliveryEstimateData, deliveryEstimateMessage, entries: sentLines }: DeliveryAnswer,
): Json {
  const findSentLine = (line: Json) => sentLines?.find(({ entryNumber }) => entryNumber === line.entryNumber);
  return {
    ...cart,
    deliveryEstimateData: {
      ...(cart.deliveryEstimateData as Json | undefined),
      ...deliveryEstimateData,
      ...(deliveryEstimateMessage && { deliveryEstimateMessage }),
    },
    ...(sentLines && {
      entries: ((cart.entries ?? []) as Json[]).map((line) => ({
        ...line,
        isFulfillFromStore: sentLines.length > 0 && (findSentLine(line) ?? line).isFulfillFromStore,
      })),
    }),
  };
}
