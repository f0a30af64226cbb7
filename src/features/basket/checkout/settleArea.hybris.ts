import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';

const store = () => StoreProviderService.getStore();
const addressesNow = () => UserSelector.getUserAddresses(store().getState());

/**
 * Stores send what lies near the shopper, so the delivery area is that of the usual address before the cart is priced
 * for its way. Where that fails the shopper has been told, and the checkout goes on.
 */
export async function settleArea(): Promise<void> {
  if (!ConfigHelper.isFulfillmentModuleEnabled()) return;
  if (addressesNow().length === 0) {
    await new Promise((onCallback) => store().dispatch(UserActions.fetchUserAddresses({ onCallback })));
  }
  const usual = addressesNow().find(({ isDefaultAddress }) => isDefaultAddress);
  if (!usual?.rmsStoreCode) return;
  const { deliverToAddress } = await import('@/features/address/deliverTo');
  await deliverToAddress(usual);
}
