import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { LookList } from '../../components/LookList';
import { lookWords } from '../../components/lookWords';
import { Place } from '../../components/Place';
import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import { SuggestionChips } from '../../components/SuggestionChips';
import { ViewLookButton } from '../../components/ViewLookButton';
import { suggestionsFor } from '../../facts/suggestions';
import type { ReviewedProduct } from '../../screens/AddNewReviewScreen';
import { addedOf } from '../catalogueFacts';
import { lookOf, sizeOf } from '../pageChoice';
import type { PageFacts } from '../pageFacts';

const NOBODY = { average: 0, ratings: 0, stars: [] };

/** Reviews of the product. The rating at the top scrolls to them. */
export function Reviews({ side: { reviewed }, navigation, choice, name, places }: PageFacts) {
  const write = () =>
    navigation.push('addANewReview', {
      productToReview: {
        code: choice.productData.id,
        name,
        picture: addedOf(choice).picture,
      } satisfies ReviewedProduct,
    });
  return (
    <Place name="reviews" places={places}>
      <ProductReviewsSection
        facts={reviewed?.facts ?? NOBODY}
        reviews={reviewed?.reviews ?? []}
        onWriteAReviewPress={write}
      />
    </Place>
  );
}

export const isReviewed = ({ side: { reviewed } }: PageFacts): boolean => reviewed !== undefined;

export const hasLook = ({ page: { look } }: PageFacts): boolean => look.items.length > 0;

export const Look = ({ page: { look, isLoading, moves }, places }: PageFacts) => (
  <Place name="look" places={places}>
    <LookList
      {...look}
      title={lookWords().complete}
      isBusy={isLoading}
      onItemPress={(piece) => !piece.isOwn && moves.openTile(piece)}
    />
  </Place>
);

export function LookOverPictures({ goTo }: PageFacts) {
  const { t } = useTranslation();
  const { view, icon } = lookWords();
  return <ViewLookButton label={t(view)} icon={icon} onPress={() => goTo('look')} />;
}

/** True when the colour or shade is known, which the suggestions depend on. */
export const canSuggest = ({ sheet, choice, page: { recipientForm } }: PageFacts): boolean =>
  !ConfigHelper.isConceptVoltari() &&
  !recipientForm &&
  Boolean(sheet.breadcrumbs?.at(-1)?.uri) &&
  lookOf(choice) !== undefined;

/** Links to products like the chosen article. */
export function Suggestions({ sheet: { breadcrumbs = [], brand }, choice, page: { browse } }: PageFacts) {
  const category = breadcrumbs.at(-1);
  if (!category) return null;
  // The categories around the product are part of the address.
  const path = breadcrumbs.map(({ label }) => encodeURIComponent(label)).join('/');
  const suggestions = suggestionsFor({
    category: { code: category.id, name: category.label, url: `/${path}${category.uri}` },
    brand: brand?.displayValue || ConfigHelper.getConceptNameForBRFilter(),
    colour: lookOf(choice)?.label ?? '',
    size: sizeOf(choice)?.label ?? '',
  });
  return <SuggestionChips suggestions={suggestions} openLink={browse} />;
}
