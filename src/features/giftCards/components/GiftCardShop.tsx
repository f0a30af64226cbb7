/*
 * Lists the gift cards that a product search finds and opens the product page of the one that is
 * pressed. The state of the search goes to StateAwareComponent, which is given a skeleton for
 * loading, a text for an empty result and the list itself.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { openProduct } from '@/navigation/openProduct';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

/**
 * Asks for one page of at most 12 cards and loads no more after it. The function stands outside
 * the component, so it is the same one on each render.
 */
const loadGiftCards = async (): Promise<readonly SearchProduct[]> =>
  (await AlgoliaService.getSearchResults({ facetFilter: ['itemType:egiftcard'], pageSize: 12 })).products;

/**
 * The code of a product depends on the backend: id with Hybris, productId otherwise. Name and
 * picture are taken over from the search result.
 */
const openCard = ({ id, productId, sku, name, imageLandscape }: SearchProduct): void =>
  openProduct(
    { code: isHybris ? id : productId, sku, name, picture: imageLandscape, isGiftCard: true },
    { from: 'Gift Cards' },
  );

/** The gift cards to choose from, where a purchase begins. */
export function GiftCardShop() {
  const { t } = useTranslation();
  // Until the search has ended products is undefined. Its length then compares as undefined === 0,
  // which is false, so the text for an empty result does not count as due during loading.
  const { data: products, progress } = usePageData(loadGiftCards);
  // The list is passed as a finished element and is therefore built on each render, even before
  // there are products; this is why the map below needs its optional chaining.
  return (
    <StateAwareComponent
      {...progress}
      renderLoading={<ListSkeleton />}
      empty={products?.length === 0}
      emptyText={t('giftCard:noGiftCards')}
      renderComponent={
        <ScrollView contentContainerStyle={styles.page} testID="giftCardShop">
          <View style={styles.words}>
            <Text role="heading" type="large" textType="bold" style={styles.middle}>
              {t('giftCard:landingTitle')}
            </Text>
            <Text isQuiet style={styles.middle}>
              {t('giftCard:landingInfo')}
            </Text>
          </View>
          {products?.map((product) => (
            <Touchable
              key={product.id}
              onPress={() => openCard(product)}
              style={styles.card}
              testID={`giftCard_${product.id}`}
            >
              <Picture source={product.imageLandscape} style={styles.picture} />
              <View style={styles.row}>
                <Text textType="medium" style={styles.name}>
                  {product.name}
                </Text>
                <Text isQuiet>{t('giftCard:fromAmount', { amount: priceText(product.price) })}</Text>
              </View>
            </Touchable>
          ))}
        </ScrollView>
      }
    />
  );
}

/**
 * Hiding the overflow clips the picture to the card's rounded corners. The aspect ratio fixes the
 * picture's height before it has loaded: at a width of 320 it is 200 high.
 */
const styles = createStyles(({ colors, layout }) => ({
  page: { gap: 16, padding: layout.screenPadding },
  words: { gap: 8, paddingVertical: 8 },
  middle: { textAlign: 'center' },
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: '100%', aspectRatio: 1.6, backgroundColor: colors.whiteSmoke },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  name: { flex: 1 },
}));
