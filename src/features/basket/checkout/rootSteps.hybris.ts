import { ConfigHelper } from '@/config/ConfigHelper';
import { followAddress } from '@/features/address/area/changeArea';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { orderChoices } from '@/features/cart/state/orderChoices';
import type { PaymentParams } from '@/features/payment/PaymentParams';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import type { DeliveryWay } from './DeliveryWay';

/** The Hybris back end checks stock and ways of delivery in the delivery step. */
export const rootGates = {
  reopenUnpaidBasket: async (): Promise<void> => {},
  isDivided: (_lines: readonly CartLine[]): boolean => false,
  findShortage: async (): Promise<{ name: string } | undefined> => undefined,
  setAsideUndeliverable: async (_way: DeliveryWay): Promise<void> => {},
  isGuestWelcome: (): boolean => true,
  areAllVirtual: (_lines: readonly CartLine[]): boolean => false,
};

const savedAddresses = () => UserSelector.getUserAddresses(getState());

/**
 * Makes the area of the order's address the delivery area before the cart is priced, because nearby stores send some
 * lines. The default address only begins a cart.
 */
export async function switchToOrderArea(): Promise<void> {
  if (!ConfigHelper.isFulfillmentModuleEnabled()) return;
  if (savedAddresses().length === 0) {
    await new Promise((callback) => dispatch(UserActions.fetchUserAddresses({ callback })));
  }
  const cartId = CartSelector.getBasketData(getState())?.code ?? '';
  const chosenId = orderChoices.of(cartId).delivery?.address?.id;
  const address =
    savedAddresses().find(({ id }) => id === chosenId) ??
    savedAddresses().find(({ isDefaultAddress }) => isDefaultAddress);
  if (address?.rmsStoreCode) await followAddress(address);
}

/** The Hybris checkout never skips the delivery step. */
export const startAndTrySkippingDelivery = async (): Promise<Partial<PaymentParams> | undefined> => undefined;
