import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { Settings } from '@/features/experiments/state/experience';
import { PlpRevampVariants } from '@/features/experiments/vocabulary';
import { I18nService } from '@/i18n/I18nService';

/** The editors' text in the shopper's language. */
const wordOf = (settings: Settings, name: string): string =>
  String(settings?.[I18nService.isRTL ? `${name}_ar` : name] ?? '');

/** The listing's design for this shopper. Until the engine answers it is the usual one. */
export function useListingDesign() {
  const labels = useSelector(ExperimentSelector.plpFilterLabels);
  const header = useSelector(ExperimentSelector.plpHeaderRevamp);
  const button = useSelector(ExperimentSelector.plpAddToBasketButton);
  const name = useSelector(ExperimentSelector.plpProductName);
  return {
    filterTitle: wordOf(labels, 'filter') || I18nService.t('discovery:filter'),
    sortTitle: wordOf(labels, 'sort') || I18nService.t('discovery:sort'),
    /** Filter and order are two wide buttons of their own. */
    hasTwoButtons: header === PlpRevampVariants.plp_Variant_B,
    /** Text of the button for adding on each tile; empty for an icon in the picture's corner. */
    addTitle: wordOf(button, 'text'),
    nameLines: Number(name?.lines) || undefined,
  };
}

export type ListingDesign = ReturnType<typeof useListingDesign>;
