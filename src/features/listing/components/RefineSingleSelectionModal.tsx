import { useState } from 'react';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import type { Filter } from '@/features/search/models/Filter';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { FacetChoice } from './FacetChoice';
import { OptionRow } from './OptionRow';
import { SheetHead } from './SheetHead';

interface Props {
  /** The listing's search. */
  stack: string;
  totalHits: number;
  /** The facet to choose from; closed without one. */
  filter?: Filter;
  onCloseModal: () => void;
  /** The order: each press is a choice. */
  onRefineFacetOptionSelect: (facet: ActiveFacet, isActive: boolean) => void;
  /** Any other facet: what is chosen when the shopper is done. */
  onApply: (chosen: ActiveFacet[], key: string) => void;
}

type OrderProps = Pick<Props, 'onCloseModal' | 'onRefineFacetOptionSelect'> & { filter: Filter };

function OrderChoice({ filter, onCloseModal, onRefineFacetOptionSelect }: OrderProps) {
  const { key, title, options } = filter;
  const chosen = options.find(({ isActive }) => isActive)?.key ?? SortOrder.Relevance;
  return (
    <>
      <SheetHead title={title} />
      <ChoiceGroup role="radiogroup" aria-label={title}>
        {options.map((option, index) => (
          <OptionRow
            key={option.key}
            option={option}
            index={index}
            isRadio
            isActive={option.key === chosen}
            onPress={() => {
              onRefineFacetOptionSelect({ key, value: String(option.key) }, option.key === chosen);
              onCloseModal();
            }}
          />
        ))}
      </ChoiceGroup>
    </>
  );
}

/** The options of one facet, in a sheet. */
export function RefineSingleSelectionModal({ filter, ...rest }: Props) {
  // The sheet keeps its content while it slides away.
  const [shown, setShown] = useState(filter);
  if (filter && filter !== shown) setShown(filter);
  const Choice = shown?.key === FilterKeys.Sort ? OrderChoice : FacetChoice;
  return (
    <BottomSheetModal
      isModalVisible={filter !== undefined}
      onCloseModal={rest.onCloseModal}
      testID="refineSheet"
      content={shown && <Choice key={`${shown.key}/${filter !== undefined}`} filter={shown} {...rest} />}
    />
  );
}
