import { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { openPlace } from '../accountMenus';
import type { Row } from '../accountSections';
import { AccountPage } from '../components/AccountPage';
import { AppRatingCard } from '../components/AppRatingCard';
import { AppVersion } from '../components/AppVersion';
import { MenuCard } from '../components/MenuCard';

/** The pages behind an entry of the account's menus. In Broadleaf, editors' lists don't ask for a rating. */
export function StaticNavigationScreen() {
  const navigation = useAppNavigation();
  const { data } = useParams<'myAccountSubScreen'>();
  return (
    <AccountPage title={data?.title}>
      <MenuCard<Row> rows={data?.childNodes ?? []} onPress={(node) => openPlace(node, navigation)} />
      {(isHybris || !(data instanceof NavigationNode)) && <AppRatingCard />}
      <AppVersion />
    </AccountPage>
  );
}
