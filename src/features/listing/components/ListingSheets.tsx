import { AlertModal } from '@/components/modal/AlertModal';
import type { AnyFilter } from '@/features/search/models/Filter';
import { useTranslation } from '@/i18n/useTranslation';
import { RefineSingleSelectionModal } from '../filters/RefineSingleSelectionModal';
import type { useListingFilters } from '../filters/useListingFilters';

interface Props {
  searchKey: string;
  isFastOnly: boolean;
  choices: ReturnType<typeof useListingFilters>;
  findFacet: (key: string) => AnyFilter | undefined;
}

/** Sheets over a listing: the options of one facet, and the question before all filters are cleared. */
export function ListingSheets({ searchKey, isFastOnly, choices, findFacet }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <RefineSingleSelectionModal
        searchKey={searchKey}
        isFastOnly={isFastOnly}
        filter={choices.openFacetKey ? findFacet(choices.openFacetKey) : undefined}
        onCloseModal={choices.closeFacet}
        onOrderChosen={choices.chooseOrder}
        onApply={choices.applyChoices}
      />
      <AlertModal
        visible={choices.isClearAllModalVisible}
        title={t('discovery:clearAllTitle')}
        description={t('discovery:clearAllMessage')}
        confirmText={t('common:clear')}
        cancelText={t('common:cancel')}
        onConfirmPress={choices.clearAll}
        onCancelPress={choices.closeClearAll}
      />
    </>
  );
}
