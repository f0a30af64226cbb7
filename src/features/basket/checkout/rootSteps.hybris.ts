import { ConfigHelper } from '@/config/ConfigHelper';
import { followAddress } from '@/features/address/area/changeArea';
import type { CartLine } from '@/features/cart/models/CartLine';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import type { DeliveryWay } from './DeliveryWay';

/** The Hybris back end checks stock and ways of delivery in the delivery step. */
export const rootGates = {
  isDivided: (_lines: readonly CartLine[]): boolean => false,
  findShortage: async (): Promise<{ name: string } | undefined> => undefined,
  setAsideUndeliverable: async (_way: DeliveryWay): Promise<void> => {},
  isGuestWelcome: (): boolean => true,
  areAllVirtual: (_lines: readonly CartLine[]): boolean => false,
};

const savedAddresses = () => UserSelector.getUserAddresses(getState());

/** Makes the default address's area the delivery area before the cart is priced, because nearby stores send some lines. */
export async function switchToDefaultArea(): Promise<void> {
  if (!ConfigHelper.isFulfillmentModuleEnabled()) return;
  if (savedAddresses().length === 0) {
    await new Promise((callback) => dispatch(UserActions.fetchUserAddresses({ callback })));
  }
  const defaultAddress = savedAddresses().find(({ isDefaultAddress }) => isDefaultAddress);
  if (defaultAddress?.rmsStoreCode) await followAddress(defaultAddress);
}

/** The Hybris checkout never skips the delivery step. */
export const startAndTrySkippingDelivery = async (): Promise<object | undefined> => undefined;
