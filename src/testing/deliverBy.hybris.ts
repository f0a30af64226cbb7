import { CartActions } from '@/features/cart/state/CartActions';
import { buildDeliveryPayload } from '@/features/shipping/hybris/buildDeliveryPayload';
import type { DeliveryChoice } from '@/features/shipping/models/deliveryChoice';
import { createChoiceSync } from '@/features/shipping/step/createChoiceSync';
import { createChoiceWriter } from '@/features/shipping/step/createChoiceWriter';
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { phone } from './phone';

/** Chooses a delivery and goes on to payment, as the delivery step does. */
export async function deliverBy(choice: DeliveryChoice): Promise<void> {
  const { dispatch } = phone.store;
  const { code: cartId, guid } = phone.basket();
  const ids = { cartId, guid };
  const write = createChoiceWriter({ ids, stationOf: (id) => ({ id, stationId: id }) as FodelStation });
  const previousChoice: DeliveryChoice = { mode: choice.mode === 'home' ? 'store' : 'home', slots: {} };
  await createChoiceSync(previousChoice, write, () => {}).choose(choice);
  const payload = buildDeliveryPayload(choice, false);
  await new Promise((callback) =>
    dispatch(
      payload.isClickCollect
        ? CartActions.sendPickUpDetails({ ...ids, params: {}, data: payload.clickCollectStore, callback })
        : CartActions.sendDeliveryAddress({ ...ids, address: payload.address, callback }),
    ),
  );
}
