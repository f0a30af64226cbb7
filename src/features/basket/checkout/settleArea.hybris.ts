import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';

const store = () => StoreProviderService.getStore();
const addressesNow = () => UserSelector.getUserAddresses(store().getState());

/**
 * Makes the default address's area the delivery area before the cart is priced, because nearby stores send some lines.
 * When that fails, the shopper is told and the checkout goes on.
 */
export async function settleArea(): Promise<void> {
  if (!ConfigHelper.isFulfillmentModuleEnabled()) return;
  if (addressesNow().length === 0) {
    await new Promise((callback) => store().dispatch(UserActions.fetchUserAddresses({ callback })));
  }
  const usual = addressesNow().find(({ isDefaultAddress }) => isDefaultAddress);
  if (!usual?.rmsStoreCode) return;
  const { deliverToAddress } = await import('@/features/address/area/deliverTo');
  await deliverToAddress(usual);
}
