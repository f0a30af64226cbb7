import { SuggestionChips } from '../../components/SuggestionChips';
import { suggestionsFor } from '../../facts/suggestions';
import type { PageFacts } from '../pageFacts';

/** Links to listings of similar products. Products in a brand's own category have none. */
export function SimilarListingLinks({ product, variant, openLink }: PageFacts) {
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
