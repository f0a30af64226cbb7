import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getDefaultParentVariantValue } from '@/features/product/broadleaf/variants/options';
import { useTranslation } from '@/i18n/useTranslation';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { createStyles } from '@/theme/createStyles';
import { LookList } from '../../components/LookList';
import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import type { ReviewedProduct } from '../../screens/AddNewReviewScreen';
import { addedOf } from '../catalogueFacts';
import type { BodyFacts } from './BodyFacts';
import { Place } from './Place';

const NOBODY = { average: 0, ratings: 0, stars: [] };

/** What shoppers say of it. The head of the page leads here. */
export function Reviews({ side: { reviewed }, navigation, choice, name, places }: BodyFacts) {
  const write = () =>
    navigation.push(routeInStack(RouteNames.addANewReview, navigation), {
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

export const isReviewed = ({ side: { reviewed } }: BodyFacts): boolean => reviewed !== undefined;

export const hasLook = ({ page: { look } }: BodyFacts): boolean => look.items.length > 0;

export const Look = ({ page: { look, isLoading, moves }, places }: BodyFacts) => (
  <Place name="look" places={places}>
    <LookList {...look} isBusy={isLoading} onItemPress={moves.openTile} />
  </Place>
);

/** By colour or shade the shop knows what else may please. */
export const canSuggest = ({ sheet, choice, page: { recipientForm } }: BodyFacts): boolean =>
  !ConfigHelper.isConceptVoltari() &&
  !recipientForm &&
  Boolean(sheet.breadcrumbs?.at(-1)?.uri) &&
  getDefaultParentVariantValue(choice.selectedVariantOptions) !== '';

/** Ways back into the shop, to what is like this product. */
export function Suggestions({ sheet, page: { browse } }: BodyFacts) {
  const { t } = useTranslation();
  const category = sheet.breadcrumbs?.at(-1);
  if (!category) return null;
  const brand = sheet.brand?.displayValue || ConfigHelper.getConceptNameForBRFilter();
  const facet = `manufacturerName.${ConfigHelper.getLanguage()}`;
  const links = [
    { title: t('discovery:moreIn', { category: category.label }), link: category.uri },
    ...(brand
      ? [
          {
            title: t('discovery:moreOf', { brand }),
            link: `/search?q=:${facet}:${encodeURIComponent(brand)}`,
          },
        ]
      : []),
  ];
  return (
    <View style={styles.block} testID="suggestions">
      <Text role="heading" textType="bold">
        {t('discovery:seeAlso')}
      </Text>
      <View style={styles.pills}>
        {links.map(({ title, link }) => (
          <Pill key={link} title={title} onPress={() => browse(link, title)} />
        ))}
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  block: { gap: 10 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
