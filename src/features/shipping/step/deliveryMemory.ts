import { orderChoices } from '@/features/cart/state/orderChoices';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { explainGoneChoice } from '../explainGoneChoice';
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

/** The name of what the shop no longer offers of a delivery, if anything. Only the place of the chosen way counts. */
function findGonePart(choice: DeliveryChoice, offered: DeliveryChoice, book: readonly Address[]) {
  const { mode, address, storeCode, isSameDay } = choice;
  if (mode !== offered.mode) return MODE_TITLES[mode];
  if (isSameDay && !offered.isSameDay) return 'checkOut:sameDayDelivery';
  if (mode === 'store' && storeCode && !offered.storeCode) return 'checkOut:chosenStore';
  // An address without an id was typed, and is in no book.
  const isAddressGone = mode === 'home' && address?.id && !book.some(({ id }) => id === address.id);
  return isAddressGone ? 'checkOut:deliveryAddress' : undefined;
}

/** Keeps the delivery that is chosen for a cart until that is ordered, or its shopper leaves. */
export function createDeliveryMemory(cartId: () => string, stations: ReadonlyMap<string, FodelStation>) {
  function remember({ address, ...choice }: DeliveryChoice): void {
    const station = stations.get(choice.pointId ?? '');
    // An area alone is that of the shopper's deliveries, which may change.
    const isAddress = address && (address.id || address.addressLine1);
    orderChoices.change(cartId(), {
      delivery: {
        ...choice,
        address: isAddress ? writeModel(address) : undefined,
        station: station && writeModel(station),
      },
    });
  }

  return {
    remember,
    /** Says what the shop has withdrawn since it was chosen, and remembers what is left. */
    replaceIfGone(
      presentChoice: DeliveryChoice,
      limitToOffered: (choice: DeliveryChoice) => DeliveryChoice,
      book: readonly Address[],
    ): void {
      const { choice } = recallDelivery(cartId());
      const name = choice && findGonePart(choice, limitToOffered(choice), book);
      if (!name) return;
      explainGoneChoice(I18nService.t(name));
      remember(presentChoice);
    },
  };
}
