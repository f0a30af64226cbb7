import { ConfigHelper } from '@/config/ConfigHelper';
import { SuggestionChips } from '../../components/SuggestionChips';
import { suggestionsFor } from '../../facts/suggestions';
import { findChosenColour, findChosenSize } from '../pageChoice';
import { isGiftCard, type PageFacts } from '../pageFacts';

/** True when the colour or shade is known, which the suggestions depend on. */
export const canSuggest = ({ product, choice }: PageFacts): boolean =>
  !ConfigHelper.isConceptVoltari() &&
  !isGiftCard({ choice }) &&
  Boolean(product.breadcrumbs?.at(-1)?.uri) &&
  findChosenColour(choice) !== undefined;

/** Links to products like the chosen article. */
export function Suggestions({ product: { breadcrumbs = [], brand }, choice, page: { browse } }: PageFacts) {
  const category = breadcrumbs.at(-1);
  if (!category) return null;
  // The product's parent categories are part of the address.
  const path = breadcrumbs.map(({ label }) => encodeURIComponent(label)).join('/');
  const suggestions = suggestionsFor({
    category: { code: category.id, name: category.label, url: `/${path}${category.uri}` },
    brand: brand?.displayValue || ConfigHelper.getConceptNameForBRFilter(),
    colour: findChosenColour(choice)?.label ?? '',
    size: findChosenSize(choice)?.label ?? '',
  });
  return <SuggestionChips suggestions={suggestions} openLink={browse} />;
}
