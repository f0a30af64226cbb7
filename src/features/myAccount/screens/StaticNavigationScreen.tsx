import type { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import type { GroupEntry, MenuGroup } from '../accountMenus';
import { AccountPage } from '../components/AccountPage';
import { AppRatingCard } from '../components/AppRatingCard';
import { AppVersion } from '../components/AppVersion';
import { MenuCard } from '../components/MenuCard';
import { openPlace } from '../openPlace';

type Entry = GroupEntry | NavigationNode;

/** Editors' own entries have a title only; that of the app's is a word for its code. */
const nameOf = (entry: Entry): string => ('name' in entry ? entry.name : entry.title);

/** The pages that an entry of the account's menus stands for. */
export function StaticNavigationScreen() {
  const navigation = useAppNavigation();
  const { data } = useParams<{ data: MenuGroup | NavigationNode }>();
  return (
    <AccountPage title={data && nameOf(data)} onBackPress={navigation.goBack}>
      <MenuCard<Entry>
        rows={data?.childNodes ?? []}
        nameOf={nameOf}
        onPress={(node) => openPlace(node, navigation)}
      />
      <AppRatingCard />
      <AppVersion />
    </AccountPage>
  );
}
