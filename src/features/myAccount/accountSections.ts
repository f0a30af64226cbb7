import { accountMenus, type MenuNode } from '@/features/account/accountMenus';
import type { Profile } from '@/features/account/models/Profile';
import { isHybris } from '@/root';

/** The cards of rows on the account page, from top to bottom. An empty one is not drawn. */
export function accountSections(profile: Profile | null): MenuNode[][] {
  const { getMyAccountPaymentNavigation, getMyAccountUtilitiesNode, getStaticMyAccountNavigation } =
    accountMenus;
  const common = [getMyAccountUtilitiesNode(), getStaticMyAccountNavigation()];
  if (!isHybris) return [getMyAccountPaymentNavigation(), ...common];
  const hasWallet = profile?.overview?.isOvantiPay;
  return [
    // The wallet takes the place of the credit.
    accountMenus.getMyAccountCardsNavigation(profile !== null && (hasWallet ?? null) === null),
    accountMenus.getMyAccountActionNavigation(),
    ...common,
  ];
}
