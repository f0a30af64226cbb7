/*
 * Connects the filter choices of a listing to the selection sheet. The open facet is kept as a key
 * and looked up on each render, so the sheet gets the facet as `findFacet` has it now; without a
 * key it gets no filter.
 */
import type { AnyFilter } from '@/features/search/models/Filter';
import { RefineSingleSelectionModal } from '../filters/RefineSingleSelectionModal';
import type { useListingFilters } from '../filters/useListingFilters';

interface Props {
  searchKey: string;
  isFastOnly: boolean;
  choices: ReturnType<typeof useListingFilters>;
  findFacet: (key: string) => AnyFilter | undefined;
}

/** The sheet over a listing with the options of one facet. */
export function ListingSheets({ searchKey, isFastOnly, choices, findFacet }: Props) {
  return (
    <RefineSingleSelectionModal
      searchKey={searchKey}
      isFastOnly={isFastOnly}
      filter={choices.openFacetKey ? findFacet(choices.openFacetKey) : undefined}
      onCloseModal={choices.closeFacet}
      onOrderChosen={choices.chooseOrder}
      onApply={choices.applyChoices}
    />
  );
}
