import type { DeliveryAnswer } from '@/features/cart/hybris/DeliveryRepository';

type Json = Record<string, unknown>;

/** `isWithoutStore` is true when the response has no lines: then no store sends any. */
export type LocationAnswer = DeliveryAnswer & { isWithoutStore?: boolean };

/** The cart with the new delivery dates, and with the lines that a store sends. */
export function mergeDatesAndSenders(cart: Json, response: LocationAnswer): Json {
  const {
    deliveryEstimateData,
    deliveryEstimateMessage,
    entries: changedEntries,
    isWithoutStore = false,
  } = response;
  const fromStoreByEntry = new Map(
    changedEntries?.map((line) => [line.entryNumber, line.isFulfillFromStore]),
  );
  const isFromStore = ({ entryNumber, isFulfillFromStore }: Json) =>
    !isWithoutStore && (fromStoreByEntry.get(entryNumber as number) ?? isFulfillFromStore);
  return {
    ...cart,
    deliveryEstimateData: {
      ...(cart.deliveryEstimateData as Json | undefined),
      ...deliveryEstimateData,
      ...(deliveryEstimateMessage && { deliveryEstimateMessage }),
    },
    ...((changedEntries || isWithoutStore) && {
      entries: ((cart.entries ?? []) as Json[]).map((line) => ({
        ...line,
        isFulfillFromStore: isFromStore(line),
      })),
    }),
  };
}
