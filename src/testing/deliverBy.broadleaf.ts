import { selectFulfillmentInputs } from '@/features/shipping/broadleaf/selectFulfillmentInputs';
import type { DeliveryChoice } from '@/features/shipping/models/deliveryChoice';
import { createChoiceSync } from '@/features/shipping/step/createChoiceSync';
import { createChoiceWriter } from '@/features/shipping/step/createChoiceWriter';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { delivery } from './delivery';
import { phone } from './phone';

/** Chooses a delivery and goes on to payment, as the delivery step does. */
export async function deliverBy(choice: DeliveryChoice): Promise<void> {
  const stores = [readModel(StoreModel, delivery.recordOf(delivery.store('kw')))];
  const stationOf = (id: string) => readModel(FodelStation, delivery.stationOf(id));
  const getInputs = () => ({ ...selectFulfillmentInputs(phone.store.getState()), stationOf, stores });
  await createChoiceSync({ mode: 'home', slots: {} }, createChoiceWriter(getInputs), () => {}).choose(choice);
}
