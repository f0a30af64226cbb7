import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';

const { t } = I18nService;

const textOf = (filters: readonly ActiveFacet[]): string =>
  filters
    .map(({ key, value }) => JSON.stringify([key, value]))
    .sort()
    .join();

/** Leaves a listing's filters, but asks first if choices would be lost. */
export function useLeaveFilters(searchKey: string, active: readonly ActiveFacet[], goBack: () => void) {
  const store = useStore<RootState>();
  return () => {
    const appliedFilters = SearchSelector.getActiveFilters(store.getState(), searchKey);
    if (textOf(active) === textOf(appliedFilters)) return goBack();
    AlertHelper.showAlert(
      t('discovery:discardChanges'),
      t('discovery:filterRemoved'),
      { text: t('common:discard'), onPress: goBack },
      { text: t('common:cancel') },
    );
  };
}
