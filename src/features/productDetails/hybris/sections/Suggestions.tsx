import { SuggestionChips } from '../../components/SuggestionChips';
import { suggestionsFor } from '../../facts/suggestions';
import type { PageFacts } from '../pageFacts';

/** A brand's own shop needs no way back into the departments. */
export function Suggestions({ product, variant, openLink }: PageFacts) {
  const [category] = product.categories;
  if (category?.url.toLowerCase().includes('brands')) return null;
  const suggestions = suggestionsFor({
    category,
    brand: product.brand.name,
    colour: variant.selectedColor,
    size: variant.selectedSize,
  });
  return <SuggestionChips suggestions={suggestions} openLink={openLink} />;
}
