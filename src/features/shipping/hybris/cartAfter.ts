import { type CartCall, CartRepository } from '@/features/cart/hybris/CartRepository';
import type { DeliveryAnswer } from '@/features/cart/hybris/DeliveryRepository';
import { ObjectMapper } from '@/models/ObjectMapper';

type Json = Record<string, unknown>;

/** The cart as it is after a change of its delivery. Where the answer leaves it out, it is read: the place has a price. */
export async function cartAfter(answer: DeliveryAnswer, call: CartCall): Promise<Json> {
  const { deliveryEstimateData, deliveryEstimateMessage, entries: told } = answer;
  const cart = answer.cart ?? ObjectMapper.serialize(await CartRepository.getCart(call));
  const fromStore = new Map(told?.map((line) => [line.entryNumber, line.isFulfillFromStore]));
  return {
    ...cart,
    deliveryEstimateData: {
      ...(cart.deliveryEstimateData as Json | undefined),
      ...deliveryEstimateData,
      ...(deliveryEstimateMessage && { deliveryEstimateMessage }),
    },
    ...(told && {
      entries: ((cart.entries ?? []) as Json[]).map((line) => ({
        ...line,
        isFulfillFromStore: fromStore.get(line.entryNumber as number) ?? line.isFulfillFromStore,
      })),
    }),
  };
}
