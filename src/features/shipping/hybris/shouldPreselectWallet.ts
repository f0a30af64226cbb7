import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';

interface BillingDetails {
  cart?: { code?: string; totalWalletRedeemAmount?: { value?: number } };
}

/** Tells whether the wallet pays first: the shopper's last choice for this cart, else the shop's suggestion. */
export function shouldPreselectWallet(
  state: RootState,
  { code, totalWalletRedeemAmount }: Pick<Cart, 'code' | 'totalWalletRedeemAmount'>,
): boolean {
  const { cart: checkoutCart } = (CartSelector.getBillingDetails(state) as BillingDetails | null) ?? {};
  if (checkoutCart?.code === code) return (checkoutCart.totalWalletRedeemAmount?.value ?? 0) > 0;
  if (totalWalletRedeemAmount.value > 0) return true;
  const hasWallet = UserSelector.getUserProfile(state)?.overview?.isOvantiPay === true;
  return ConfigHelper.isOvantiPayWallet() && hasWallet && ExperimentSelector.isWalletFirst(state);
}
