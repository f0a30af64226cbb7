import { EmptyState } from '@/components/state/EmptyState';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';

export function EmptyList() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <EmptyState
      icon="add-to-list"
      title={t('myAccount:noViewList')}
      action={{
        title: t('myAccount:browseProducts'),
        onPress: () => navigation.navigate('homeStack', { screen: 'home' }),
        testID: 'bBrowseProducts',
      }}
    />
  );
}
