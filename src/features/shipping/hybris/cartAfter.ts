import { type CartCall, CartRepository } from '@/features/cart/hybris/CartRepository';
import type { DeliveryAnswer } from '@/features/cart/hybris/DeliveryRepository';
import { ObjectMapper } from '@/models/ObjectMapper';

type Json = Record<string, unknown>;

/** Goods that come from no store are marked by leaving out the lines. */
export type LocationAnswer = DeliveryAnswer & { isWithoutStore?: boolean };

/** The cart as it is after a change of its delivery. Where the answer leaves it out, it is read: the place has a price. */
export async function cartAfter(answer: LocationAnswer, call: CartCall): Promise<Json> {
  const { deliveryEstimateData, deliveryEstimateMessage, entries: told, isWithoutStore = false } = answer;
  const cart = answer.cart ?? ObjectMapper.serialize(await CartRepository.getCart(call));
  const marks = new Map(told?.map((line) => [line.entryNumber, line.isFulfillFromStore]));
  const isFromStore = ({ entryNumber, isFulfillFromStore }: Json) =>
    !isWithoutStore && (marks.get(entryNumber as number) ?? isFulfillFromStore);
  return {
    ...cart,
    deliveryEstimateData: {
      ...(cart.deliveryEstimateData as Json | undefined),
      ...deliveryEstimateData,
      ...(deliveryEstimateMessage && { deliveryEstimateMessage }),
    },
    ...((told || isWithoutStore) && {
      entries: ((cart.entries ?? []) as Json[]).map((line) => ({
        ...line,
        isFulfillFromStore: isFromStore(line),
      })),
    }),
  };
}
