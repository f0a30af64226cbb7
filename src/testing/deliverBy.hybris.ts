import { CartActions } from '@/features/cart/state/CartActions';
import { choiceKeeper } from '@/features/shipping/choiceKeeper';
import type { Station } from '@/features/shipping/hybris/pickUpPointOf';
import { requestFor } from '@/features/shipping/hybris/requestFor';
import type { DeliveryChoice } from '@/features/shipping/models/deliveryChoice';
import { writeChoice } from '@/features/shipping/step/writeChoice';
import { phone } from './phone';

/** Chooses a delivery and goes on to payment, as the delivery step does. */
export async function deliverBy(choice: DeliveryChoice): Promise<void> {
  const { dispatch } = phone.store;
  const { code: cartId, guid } = phone.basket();
  const ids = { cartId, guid };
  const write = writeChoice({ ids, stationOf: (id) => ({ id, stationId: id }) as Station });
  const before: DeliveryChoice = { mode: choice.mode === 'home' ? 'store' : 'home', slots: {} };
  await choiceKeeper(before, write, () => {}).choose(choice);
  const payload = requestFor(choice, false);
  await new Promise((callback) =>
    dispatch(
      payload.isClickCollect
        ? CartActions.addClickCollect({ ...ids, params: {}, data: payload.clickCollectStore, callback })
        : CartActions.getBillingDetails({ ...ids, address: payload.address, callback }),
    ),
  );
}
