/*
 * Asks its sources in a fixed order and lets the first one with an answer decide: the choice kept
 * under the cart's code, the amount redeemed on the cart, then profile, configuration and
 * experiment together.
 */
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';

/** Tells whether the wallet pays first: the shopper's last choice for this cart, else the shop's suggestion. */
export function shouldPreselectWallet(
  state: RootState,
  { code, totalWalletRedeemAmount }: Pick<Cart, 'code' | 'totalWalletRedeemAmount'>,
): boolean {
  const { isWalletUsed } = orderChoices.of(code);
  // Compared with undefined because a stored false is an answer too: it wins even over a redeemed
  // amount of 50.
  if (isWalletUsed !== undefined) return isWalletUsed;
  if (totalWalletRedeemAmount.value > 0) return true;
  const hasWallet = UserSelector.getUserProfile(state)?.overview?.isOvantiPay === true;
  return ConfigHelper.isOvantiPayWallet() && hasWallet && ExperimentSelector.isWalletFirst(state);
}
