import { accountMenus, type MenuNode } from '@/features/account/accountMenus';
import type { Profile } from '@/features/account/models/Profile';
import { drawerRows } from '@/features/account/navigationDrawer';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { isHybris } from '@/root';

export type Row = MenuNode | NavigationNode;

/** The cards of rows on the account page, from top to bottom. An empty one is not drawn. */
export function accountSections(
  profile: Profile | null,
  /** What editors have written, where the back end has a menu for it. */
  menu: Record<string, unknown> | null,
): Row[][] {
  const written = drawerRows(menu);
  const common =
    written.length > 0
      ? [written]
      : [accountMenus.getMyAccountUtilitiesNode(), accountMenus.getStaticMyAccountNavigation()];
  if (!isHybris) return [accountMenus.getMyAccountPaymentNavigation(), ...common];
  const hasWallet = profile?.overview?.isOvantiPay;
  return [
    // The wallet takes the place of the credit.
    accountMenus.getMyAccountCardsNavigation(profile !== null && (hasWallet ?? null) === null),
    accountMenus.getMyAccountActionNavigation(),
    ...common,
  ];
}
