import { BLService } from '@/api/broadleaf/BLService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { saveCartToLocalStorage } from '@/storage/cartStorage';
import { StoreProviderService } from '@/store/StoreProviderService';
import { changeCart } from '../services/changeCart';
import type { BroadleafCart } from './BroadleafCart';
import type { StartCheckout } from './CheckoutRepository';
import type { CartOptions } from './cartCaller';
import { cartCalls, collapseAds } from './cartCalls';
import { guestCartToken } from './guestCartToken';
import { kept, saveCartAndCartId } from './keepCart';

type Call = (...values: never[]) => Promise<unknown>;

const operations = Object.fromEntries(
  Object.entries(cartCalls).map(([name, call]) => [
    name,
    (...values: never[]) => changeCart({ name, send: () => (call as Call)(...values) }),
  ]),
) as typeof cartCalls;

/** What several screens know of the shopper's area and basket, for as long as the app runs. */
const shared = { region: '', area: '', warehouse: '', itemCount: 0 };

/** The Broadleaf root's basket. What comes back is kept, and one change follows the other. */
export const BLCartService = {
  ...operations,
  startCheckout: (request: StartCheckout): Promise<BroadleafCart> =>
    changeCart({
      name: 'startCheckout',
      send: () => kept(BLService.getInstance().stratCheckoutApi(request)),
    }),
  generateGuestCartToken: ({ cartId, options }: { cartId: string; options?: CartOptions }) =>
    guestCartToken.renew(cartId, options?.version),
  saveCartToLocalStorage: (cartId: string, isSignedIn: boolean): Promise<void> =>
    saveCartToLocalStorage(cartId, cartId, isSignedIn),
  saveCartAndCartId,
  collapseRetailMediaAdsPostSuccessfulAddToCart: collapseAds,

  get getRegionCodeValue(): string {
    return shared.region;
  },
  set setRegionCodeValue(code: string) {
    shared.region = code;
  },
  get getAreaDisplayNameValue(): string {
    return shared.area;
  },
  set setareaDisplayNameValue(name: string) {
    shared.area = name;
  },
  get getWareHouseCodeValue(): string {
    return shared.warehouse;
  },
  set setWareHouseCodeValue(code: string) {
    shared.warehouse = code;
  },
  /** For how many lines marketing messages were last fetched. */
  get getCartItemLength(): number {
    return shared.itemCount;
  },
  set setCartItemLength(count: number) {
    shared.itemCount = count;
  },
  get getBlcCustomerId(): string {
    return UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id ?? '';
  },
};
