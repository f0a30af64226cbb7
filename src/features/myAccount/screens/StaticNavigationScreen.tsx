import type { MenuGroup } from '@/features/account/accountMenus';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AccountPage } from '../components/AccountPage';
import { AppRatingCard } from '../components/AppRatingCard';
import { AppVersion } from '../components/AppVersion';
import { MenuCard } from '../components/MenuCard';
import { openPlace } from '../openPlace';

/** The pages that an entry of the account's menus stands for. */
export function StaticNavigationScreen() {
  const navigation = useAppNavigation();
  const { data } = useParams<{ data: MenuGroup }>();
  const pages = data?.childNodes.map((node) => ({ ...node, title: node.name })) ?? [];
  return (
    <AccountPage title={data?.name} onBackPress={navigation.goBack}>
      <MenuCard rows={pages} onPress={(node) => openPlace(node, navigation)} />
      <AppRatingCard />
      <AppVersion />
    </AccountPage>
  );
}
