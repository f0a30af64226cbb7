import { ConfigHelper } from '@/config/ConfigHelper';
import { SuggestionChips } from '../../components/SuggestionChips';
import { suggestionsFor } from '../../facts/suggestions';
import { findChosenColour, findChosenSize } from '../pageChoice';
import { isGiftCard, type PageFacts } from '../pageFacts';

/** Links to products like the chosen article, once its colour or shade is known. */
export function Suggestions({ product: { breadcrumbs = [], brand }, choice, page: { openLink } }: PageFacts) {
  const category = breadcrumbs.at(-1);
  const colour = findChosenColour(choice);
  if (ConfigHelper.isConceptVoltari() || isGiftCard({ choice }) || !category?.uri || !colour) return null;
  // The product's parent categories are part of the address.
  const path = breadcrumbs.map(({ label }) => encodeURIComponent(label)).join('/');
  const suggestions = suggestionsFor({
    category: { code: category.id, name: category.label, url: `/${path}${category.uri}` },
    brand: brand?.displayValue || ConfigHelper.getConceptNameForBRFilter(),
    colour: colour.label,
    size: findChosenSize(choice)?.label ?? '',
  });
  return <SuggestionChips suggestions={suggestions} openLink={openLink} />;
}
