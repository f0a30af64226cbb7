import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { drawerRows } from '@/features/account/navigationDrawer';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { isHybris } from '@/root';
import { accountMenus, type MenuNode } from './accountMenus';

export type Row = MenuNode | NavigationNode;

/** The app asks for its stars on the pages behind, whatever editors write. */
const isRating = ({ navigationData }: Row): boolean => isHybris && navigationData === 'RateOurApp';

export const isWallet = ({ navigationData }: Row): boolean => navigationData === 'OvantiPay';

/** The wallet takes the place of the credit. */
export const hasCreditRow = (profile: Profile | null): boolean =>
  isHybris && profile !== null && (profile.overview?.isOvantiPay ?? null) === null;

/** The cards of rows on the account page, from top to bottom. An empty one is not drawn. */
export function accountSections(
  profile: Profile | null,
  /** What editors have written, where the back end has a menu for it. */
  menu: Record<string, unknown> | null,
): Row[][] {
  const hasCredit = hasCreditRow(profile);
  const written = drawerRows(menu).filter(
    (row) => !isRating(row) && (!isWallet(row) || (profile && !hasCredit)),
  );
  const common =
    written.length > 0
      ? [written]
      : [
          accountMenus.getMyAccountUtilitiesNode(),
          accountMenus.getStaticMyAccountNavigation(),
          // Help has to be somewhere.
          ConfigHelper.isMyAccountUtilitiesNodeEnabled() ? [] : accountMenus.getSupportMyAccountNavigation(),
        ];
  if (!isHybris) return [accountMenus.getMyAccountPaymentNavigation(), ...common];
  return [
    accountMenus.getMyAccountCardsNavigation(hasCredit),
    accountMenus.getMyAccountActionNavigation(),
    ...common,
  ];
}
