import { ConfigHelper } from '@/config/ConfigHelper';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getCheckoutCart } from '@/features/cart/broadleaf/cartInStore';
import { UserSelector } from '@/features/session/state/UserSelector';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';

/** Milliseconds to wait for a provider that the shopper may not even choose. */
const TIMEOUT_MS = 2000;

/**
 * Tells whether the provider would refuse this shopper. Without an answer instalments are offered, and the provider
 * decides later.
 */
export async function fetchTabbyRefusal(cart_id: string): Promise<boolean> {
  const state = getState();
  const mobile_no = UserSelector.getUserMobileNumber(state);
  const amount = getCheckoutCart()?.cartPricing?.total?.amount ?? 0;
  const canCheck = ConfigHelper.isTabbyPreScoreEnabled() && UserSelector.isUserLoggedIn(state);
  if (!canCheck || mobile_no === '' || amount <= 0) return false;
  const email_id = UserSelector.getUserProfile(state)?.email ?? '';
  try {
    const scoring = CheckoutRepository.requestTabbyPreScore({ cart_id, mobile_no, amount, email_id });
    const { tabby } = await withTimeout(TIMEOUT_MS, scoring);
    return tabby?.pre_score_status === 'REJECTED';
  } catch (error) {
    Logger.info('Checking the instalments failed', messageOf(error));
    return false;
  }
}
