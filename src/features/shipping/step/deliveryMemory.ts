import { findSameAddress } from '@/features/address/book/findInReloadedBook';
import { hasStreet } from '@/features/address/form/AddressValues';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { explainGoneChoice } from '../explainGoneChoice';
import { type DeliveryChoice, MODE_TITLES } from '../models/deliveryChoice';

export interface RecalledDelivery {
  choice?: DeliveryChoice;
  /** Details of the chosen collection point. */
  station?: FodelStation;
  /** The address that was typed; missing once a saved one is chosen. */
  typedAddress?: Address;
}

/** The delivery that the shopper has chosen for a cart so far. */
export function recallDelivery(cartId: string): RecalledDelivery {
  const { delivery, forms } = orderChoices.of(cartId);
  const formAddress = readModel(Address, forms?.address ?? {});
  const typedAddress = !delivery?.address && hasStreet(formAddress) ? formAddress : undefined;
  if (!delivery) return { typedAddress };
  const { address, station, ...choice } = delivery;
  return {
    typedAddress,
    choice: { ...choice, ...(address && { address: readModel(Address, address) }) },
    station: station && readModel(FodelStation, station),
  };
}

/**
 * The saved address with which the step begins. None takes the place of one that was chosen or typed, even if the book
 * doesn't have that.
 */
export function pickSavedAddress(
  book: readonly Address[],
  { choice, typedAddress }: RecalledDelivery,
  propose: () => Address | undefined,
): Address | undefined {
  const chosenAddress = choice?.address;
  if (chosenAddress) return book.find(({ id }) => id === chosenAddress.id);
  return typedAddress ? findSameAddress(book, typedAddress) : propose();
}

/** The name of what the shop no longer offers of a delivery, if anything. Only the place of the chosen way counts. */
function findGonePart(choice: DeliveryChoice, offered: DeliveryChoice, book: readonly Address[]) {
  const { mode, address, storeCode, isSameDay } = choice;
  if (mode !== offered.mode) return MODE_TITLES[mode];
  if (isSameDay && !offered.isSameDay) return 'checkOut:sameDayDelivery';
  if (mode === 'store' && storeCode && !offered.storeCode) return 'checkOut:chosenStore';
  const isAddressGone = mode === 'home' && address && !book.some(({ id }) => id === address.id);
  return isAddressGone ? 'checkOut:deliveryAddress' : undefined;
}

/** Keeps the delivery that is chosen for a cart until that is ordered, or its shopper leaves. */
export function createDeliveryMemory(cartId: () => string, stations: ReadonlyMap<string, FodelStation>) {
  function remember({ address, ...choice }: DeliveryChoice): void {
    const station = stations.get(choice.pointId ?? '');
    orderChoices.change(cartId(), {
      delivery: {
        ...choice,
        // A typed one is kept with its form.
        address: address?.id ? writeModel(address) : undefined,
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
