import type { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { type MenuGroup, openPlace } from '../accountMenus';
import type { Row } from '../accountSections';
import { AccountPage } from '../components/AccountPage';
import { AppRatingCard } from '../components/AppRatingCard';
import { AppVersion } from '../components/AppVersion';
import { MenuCard } from '../components/MenuCard';

/** The pages behind an entry of the account's menus. */
export function StaticNavigationScreen() {
  const navigation = useAppNavigation();
  const { data } = useParams<{ data: MenuGroup | NavigationNode }>();
  return (
    <AccountPage title={data?.title}>
      <MenuCard<Row> rows={data?.childNodes ?? []} onPress={(node) => openPlace(node, navigation)} />
      <AppRatingCard />
      <AppVersion />
    </AccountPage>
  );
}
