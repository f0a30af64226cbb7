import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getCurrentCart, storeCartFrom } from '@/features/cart/broadleaf/cartInStore';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { undeliverableLines } from '@/features/cart/broadleaf/itemDelivery';
import { reloadAndReopenCart } from '@/features/cart/broadleaf/reloadAndReopenCart';
import type { CartLine } from '@/features/cart/models/CartLine';
import { isVirtual } from '@/features/cart/models/entrySections';
import { changeCart, queueCartStep } from '@/features/cart/services/changeCart';
import { linesSetAside } from '@/features/cart/services/linesSetAside';
import { ordersAwaitingOutcome } from '@/features/cart/services/ordersAwaitingOutcome';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import type { PaymentParams } from '@/features/payment/PaymentParams';
import { addressChanges } from '@/features/session/services/addressChanges';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { buildPaymentParams } from '@/features/shipping/broadleaf/buildPaymentParams';
import {
  getLastOrRebuiltRequest,
  isRequiredTimeMissing,
  loadLargeItemAvailability,
} from '@/features/shipping/broadleaf/fulfillmentRequest';
import {
  readCartChoice,
  readDelivery,
  readDestinationId,
} from '@/features/shipping/broadleaf/readCartChoice';
import { resendDelivery } from '@/features/shipping/broadleaf/resendDelivery';
import { recallDelivery } from '@/features/shipping/step/deliveryMemory';
import type { Address } from '@/models/Address';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { flagOf } from '@/utils/flagOf';
import { Logger } from '@/utils/Logger';
import { wordsOf } from '@/utils/matchesSearch';
import { withTimeout } from '@/utils/withTimeout';
import { findShortItem } from '../broadleaf/findShortItem';
import { getCurrentLines } from '../selectBasket';
import type { DeliveryWay } from './DeliveryWay';

/** Limit for each question about the delivery. After it, the delivery step opens and asks again. */
const TIMEOUT_MS = 3000;

/** Checks before the delivery step that only Broadleaf needs. */
export const rootGates = {
  /** Also before a guest signs in: a closed cart can't be merged into the member's. */
  async reopenUnpaidBasket(): Promise<void> {
    const { id = '' } = getCurrentCart() ?? {};
    if (await ordersAwaitingOutcome.findByCart(id)) await queueCartStep(() => reloadAndReopenCart(id));
  },
  /** An order is either collected or delivered, and neither suits all lines. */
  isDivided: (lines: readonly CartLine[]): boolean =>
    lines.length > 1 &&
    undeliverableLines(lines, 'store').length > 0 &&
    undeliverableLines(lines, 'home').length > 0,
  /** An item with too little stock. When the stock can't be read, the delivery step finds out. */
  async findShortage(): Promise<{ name: string } | undefined> {
    if (!ConfigHelper.isConceptVoltari()) return undefined;
    return findShortItem().catch((error) => {
      Logger.info('Reading the stock of the basket failed', messageOf(error));
      return undefined;
    });
  },
  async setAsideUndeliverable(way: DeliveryWay): Promise<void> {
    const lines = undeliverableLines(getCurrentLines(), way);
    if (lines.length > 0) await linesSetAside.moveFromCart(lines);
  },
  /** Voltari sells only to shoppers with an account. */
  isGuestWelcome: (): boolean => !ConfigHelper.isConceptVoltari(),
  areAllVirtual: (lines: readonly CartLine[]): boolean => lines.length > 0 && lines.every(isVirtual),
};

/** The Broadleaf delivery step uses the area of its own address. */
export const switchToOrderArea = async (): Promise<void> => {};

/** True when the cart's address was changed or deleted in the account since. Throws when that isn't known. */
async function isAddressOutdated(cart: BroadleafCart): Promise<boolean> {
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const book = addressChanges.applyTo(UserSelector.getUserAddresses(getState()));
  const { mode, address: savedAddress } = readCartChoice(cart, book);
  if (mode !== 'home') return false;
  if (!savedAddress) return true;
  const cartAddress = readCustomerAddress({ ...readDelivery(cart)?.address });
  // The service tidies up what was typed, so only the words count.
  const describe = ({ addressLine1, addressLine2 }: Address) =>
    wordsOf(`${addressLine1} ${addressLine2}`).join();
  // The cart may leave these out.
  const isOtherNow = (['regionAreaCode', 'blockNumber', 'phoneNumber'] as const).some(
    (field) => cartAddress[field] !== '' && cartAddress[field] !== savedAddress[field],
  );
  return isOtherNow || describe(cartAddress) !== describe(savedAddress);
}

/** False when the shopper has chosen another delivery, which the cart gets only at the end of that step. */
function hasChosenDelivery(cart: BroadleafCart): boolean {
  const { choice, typedAddress } = recallDelivery(cart.id);
  if (!choice) return !typedAddress;
  const { mode, address, storeCode, pointId } = choice;
  const places = { home: address?.id, store: storeCode, point: pointId };
  return mode === readCartChoice(cart, []).mode && places[mode] === readDestinationId(cart);
}

/**
 * Starts the checkout with the shopper's default address. Returns what payment needs to know when the delivery step can
 * be skipped; undefined when the shopper has to choose, or when the start has failed.
 */
export async function startAndTrySkippingDelivery(): Promise<Partial<PaymentParams> | undefined> {
  const openCart = getCurrentCart();
  const referenceID = openCart && getNonVirtualFulfillmentGroup(openCart)?.referenceNumber;
  if (!ConfigHelper.isSimplifiedCheckoutEnabled() || !openCart || !referenceID) return undefined;
  try {
    const cart = await changeCart({
      send: async () =>
        storeCartFrom(CheckoutRepository.startWithDefaultAddress({ cartId: openCart.id, referenceID })),
    });
    const canSkip =
      flagOf(cart.attributes?.skipShippingPage) && ExperimentSelector.isShippingSkipped(getState());
    if (!canSkip || !hasChosenDelivery(cart)) return undefined;
    if (isPlaceholder(getNonVirtualFulfillmentGroup(cart)?.address)) return undefined;
    if (await withTimeout(TIMEOUT_MS, isAddressOutdated(cart))) return undefined;
    const availability = await withTimeout(TIMEOUT_MS, loadLargeItemAvailability(cart));
    const delivery = getLastOrRebuiltRequest(cart, availability);
    if (!delivery || isRequiredTimeMissing(delivery, availability)) return undefined;
    // As the delivery step would do. The service refuses a time that somebody else has booked meanwhile.
    const changedCart = await changeCart({
      send: () => resendDelivery(getCurrentCart, wayCodes.CREDIT_CARD, availability),
    });
    const isDayByPhone = flagOf(availability?.reschedule) === true;
    return { skipShipping: true, ...buildPaymentParams(readCartChoice(changedCart, []), isDayByPhone) };
  } catch (error) {
    Logger.info('The delivery step is not skipped', messageOf(error));
    return undefined;
  }
}
