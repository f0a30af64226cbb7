import { AlertHelper } from '@/components/notice/AlertHelper';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { rememberShopperNow } from '@/store/shopperNow';
import { type DeliveryChoice, MODE_TITLES } from '../models/deliveryChoice';

/** The delivery that the shopper has chosen for a cart, and the details of its collection point. */
export function recallDelivery(cartId: string): { choice?: DeliveryChoice; station?: FodelStation } {
  const { delivery } = orderChoices.of(cartId);
  if (!delivery) return {};
  const { address, station, ...choice } = delivery;
  return {
    choice: { ...choice, ...(address && { address: readModel(Address, address) }) },
    station: station && readModel(FodelStation, station),
  };
}

/** Returns a function that keeps a choice for the order of the cart, unless its shopper has left meanwhile. */
export function createDeliveryMemory(cartId: () => string, stations: ReadonlyMap<string, FodelStation>) {
  const hasShopperChanged = rememberShopperNow();
  return ({ address, ...choice }: DeliveryChoice): void => {
    if (hasShopperChanged()) return;
    const station = stations.get(choice.pointId ?? '');
    orderChoices.change(cartId(), {
      delivery: {
        ...choice,
        address: address && writeModel(address),
        station: station && writeModel(station),
      },
    });
  };
}

/** Says what the shop no longer offers of the remembered delivery. Returns false when nothing is gone. */
export function explainGoneDelivery(
  cartId: string,
  limitToOffered: (choice: DeliveryChoice) => DeliveryChoice,
  book: readonly Address[],
): boolean {
  const { choice } = recallDelivery(cartId);
  if (!choice) return false;
  const { mode, isSameDay, storeCode } = limitToOffered(choice);
  const { address } = choice;
  const goneParts: [isGone: boolean, name: TextKey][] = [
    [mode !== choice.mode, MODE_TITLES[choice.mode]],
    [Boolean(choice.isSameDay && !isSameDay), 'checkOut:sameDayDelivery'],
    [Boolean(choice.storeCode && !storeCode), 'checkOut:chosenStore'],
    // One without an id was typed, and is in no book.
    [Boolean(address?.id && !book.some(({ id }) => id === address.id)), 'checkOut:deliveryAddress'],
  ];
  const name = goneParts.find(([isGone]) => isGone)?.[1];
  if (name)
    AlertHelper.error({
      message: I18nService.t('checkOut:choiceNoLongerOffered', { choice: I18nService.t(name) }),
    });
  return name !== undefined;
}
