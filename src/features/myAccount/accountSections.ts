import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { isHybris } from '@/root';
import { accountMenus, type MenuNode } from './accountMenus';

export type Row = MenuNode | NavigationNode;

/** Editors' rating row is left out, because the pages behind the rows ask for a rating. */
const isRating = ({ navigationData }: Row): boolean => navigationData === 'RateOurApp';

export const isWallet = ({ navigationData }: Row): boolean => navigationData === 'OvantiPay';

/** Shoppers with a wallet have no credit row, nor have those of whom it isn't known. */
export const hasCreditRow = (profile: Profile | null): boolean =>
  isHybris && profile?.overview !== undefined && profile.overview.isOvantiPay === undefined;

/** The cards of rows on the account page, from top to bottom. An empty one is not drawn. */
export function accountSections(
  profile: Profile | null,
  /** The rows of editors. In Hybris they take the place of the app's own, in Broadleaf they follow them. */
  editorRows: readonly NavigationNode[],
): Row[][] {
  // Help and settings are always shown. Empty cards stay in the list, because advertisements are booked by position.
  const commonSections = ConfigHelper.isMyAccountUtilitiesNodeEnabled()
    ? [accountMenus.settingsAndHelp(), [], []]
    : [[], accountMenus.app(), accountMenus.support()];
  const hasCredit = hasCreditRow(profile);
  const payment = accountMenus.payment(hasCredit);
  if (!isHybris) return [payment, ...commonSections, [...editorRows]];
  const rows = editorRows.filter((row) => !isRating(row) && (!isWallet(row) || (profile && !hasCredit)));
  return [payment, accountMenus.hybrisExtras(), ...(rows.length > 0 ? [rows] : commonSections)];
}
