import type { MenuGroup } from '@/features/account/accountMenus';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AccountPage } from '../components/AccountPage';
import { MenuCard } from '../components/MenuCard';
import { openPlace } from '../openPlace';

/** The pages that an entry of the account's menus stands for. */
export function StaticNavigationScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data } = useParams<{ data: MenuGroup }>();
  const pages = data?.childNodes.map((node) => ({ ...node, title: node.name })) ?? [];
  const rate = { title: t('myAccount:rateApp'), navigationData: 'RateOurApp', iconLeft: 'Rate' as const };
  return (
    <AccountPage title={data?.name} onBackPress={navigation.goBack}>
      {[pages, [rate]].map((rows) => (
        <MenuCard
          key={rows[0]?.navigationData ?? ''}
          rows={rows}
          onPress={(node) => openPlace(node, navigation)}
        />
      ))}
    </AccountPage>
  );
}
