import { useTranslation } from '@/i18n/useTranslation';
import { openMenuEntry } from '@/navigation/openMenuEntry';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AccountPage } from '../components/AccountPage';
import { MenuCard } from '../components/MenuCard';

/** The groups of a menu entry, each with its own pages. */
export function MoreScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { navigationNode } = useParams<'myAccountMore'>();
  const groups = navigationNode?.childNodes ?? [];
  if (groups.length === 0) return null;
  return (
    <AccountPage title={t('screenTitle:more')} testID="moreList">
      {groups.map((group) => (
        <MenuCard
          key={group.nodeId + group.title}
          title={group.title}
          rows={group.childNodes}
          onPress={(node) => openMenuEntry(node, navigation)}
        />
      ))}
    </AccountPage>
  );
}
