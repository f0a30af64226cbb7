import { type CartCall, CartRepository } from '@/features/cart/hybris/CartRepository';
import type { DeliveryAnswer } from '@/features/cart/hybris/DeliveryRepository';
import { ObjectMapper } from '@/models/ObjectMapper';

type Json = Record<string, unknown>;

/** `isWithoutStore` is true when the answer has no lines: then no store sends any. */
export type LocationAnswer = DeliveryAnswer & { isWithoutStore?: boolean };

/** The cart after a change of its delivery. Loaded where the answer lacks it, for the new price. */
export async function readOrLoadCart(answer: LocationAnswer, call: CartCall): Promise<Json> {
  const {
    deliveryEstimateData,
    deliveryEstimateMessage,
    entries: changedEntries,
    isWithoutStore = false,
  } = answer;
  const cart = answer.cart ?? ObjectMapper.serialize(await CartRepository.getCart(call));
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
