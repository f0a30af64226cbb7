import { Button } from '@/components/button/Button';
import { EmptyState } from '@/components/state/EmptyState';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';

interface Props {
  searchKey: string;
  onShowAllPress: () => void;
}

/** Tells that the search found nothing, with a button back to all stores. */
export function NoStoreFound({ searchKey, onShowAllPress }: Props) {
  const { t } = useTranslation();
  const hasSearched = searchKey !== '';
  return (
    <EmptyState
      picture={Images.inStoreEmpty}
      title={t(hasSearched ? 'checkOut:noStoreFoundInSearch' : 'checkOut:searchStore')}
      text={hasSearched ? `"${searchKey}"` : undefined}
      testID="noStoreFound"
    >
      {hasSearched && (
        <Button
          type="link"
          title={t('checkOut:viewFullStore')}
          onPress={onShowAllPress}
          testIdButton="btnAllStores"
        />
      )}
    </EmptyState>
  );
}
