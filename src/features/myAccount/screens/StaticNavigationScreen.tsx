import type { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import type { GroupEntry, MenuGroup } from '../accountMenus';
import { AccountPage } from '../components/AccountPage';
import { AppRatingCard } from '../components/AppRatingCard';
import { AppVersion } from '../components/AppVersion';
import { MenuCard } from '../components/MenuCard';
import { openPlace } from '../openPlace';

type Entry = GroupEntry | NavigationNode;

/** Entries of editors have a title only; the app's have a code that names their title. */
const nameOf = (entry: Entry): string => ('name' in entry ? entry.name : entry.title);

/** The pages behind an entry of the account's menus. */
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
