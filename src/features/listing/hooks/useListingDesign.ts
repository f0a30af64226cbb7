import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PlpRevampVariants } from '@/features/experiments/vocabulary';
import { I18nService } from '@/i18n/I18nService';

/** The editors' text in the shopper's language. */
const wordOf = (english: unknown, arabic: unknown): string =>
  String((I18nService.isRTL ? arabic : english) ?? '');

/** The listing's design for this shopper. Until the engine answers it is the usual one. */
export function useListingDesign() {
  const labels = useSelector(ExperimentSelector.plpFilterLabels);
  const header = useSelector(ExperimentSelector.plpHeaderRevamp);
  const button = useSelector(ExperimentSelector.plpAddToBasketButton);
  const name = useSelector(ExperimentSelector.plpProductName);
  return {
    filterTitle: wordOf(labels?.filter, labels?.filter_ar) || I18nService.t('discovery:filter'),
    sortTitle: wordOf(labels?.sort, labels?.sort_ar) || I18nService.t('discovery:sort'),
    /** Filter and order are two wide buttons of their own. */
    hasTwoButtons: header === PlpRevampVariants.plp_Variant_B,
    /** Text of the button for adding on each tile; empty for an icon in the picture's corner. */
    addTitle: wordOf(button?.text, button?.text_ar),
    nameLines: Number(name?.lines) || undefined,
  };
}

export type ListingDesign = ReturnType<typeof useListingDesign>;
