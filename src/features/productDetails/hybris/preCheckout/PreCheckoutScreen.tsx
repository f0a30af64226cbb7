/*
 * Draws the pieces of a look as rows that can be added one by one, with a bar that adds several at
 * once. useLook supplies the pieces and the handlers for presses, and both its onAdded and the
 * callback given to usePieceSheet end in markAdded. That function keeps addedCodes, from which the
 * marks on the rows and the contents of the bar are worked out again at each render. Adding
 * several pieces at once, or the last one missing, leads to the basket, while a single piece gives
 * a message. The product in the params drives the look and the recommendations, and the variant
 * drives the promotion.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { openListingLink } from '@/features/listing/openListingLink';
import type { ModularProducts } from '@/features/product/models/ModularProducts';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { sumAmounts } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { ChoicePromptSheet } from '../../components/ChoicePromptSheet';
import type { LookItem } from '../../components/LookList';
import { lookWords } from '../../components/lookWords';
import { useCity } from '../../delivery/useCity';
import { useChoicePrompt } from '../../hooks/useChoicePrompt';
import { useRailOfProduct } from '../../hooks/useRailOfProduct';
import { useSingleAction } from '../../hooks/useSingleAction';
import { isModular } from '../basketRules';
import { OfferProducts } from '../OfferProducts';
import { RecentlyViewedRail } from '../sections/RecentlyViewedRail';
import { useBasketEvents } from '../useBasketEvents';
import { useLook } from '../useLook';
import { usePieceSheet } from '../usePieceSheet';
import { PieceRow } from './PieceRow';
import { usePossiblePromotion } from './usePossiblePromotion';

const likeEvents = {
  pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT,
  listType: 'pre_checkout_recos',
};

/**
 * Narrowed to what opening needs, so that a row of the look and a tile of a rail can go through
 * the same open function.
 */
type OpenedProduct = Pick<LookItem, 'code' | 'name' | 'picture' | 'price' | 'wasPrice'>;
/**
 * The list type equals the one in likeEvents, so a product opened from here carries the same type
 * as the events of the two recommendation rails.
 */
const list = { listId: '', listName: '', listType: 'pre_checkout_recos' };
const open = (product: OpenedProduct): void => openProduct(product, { from: 'Basket', list });
const openTile = (product: SearchProduct): void => open(tileFacts(product));

/**
 * The parameters this page reads. Without modular the look is built from the product alone, and
 * the promotion is looked up for the variant rather than the product.
 */
export interface WholeLook {
  product: ProductDetail;
  variant: ProductDetail;
  modular?: ModularProducts;
}

/** All pieces of a product's look, to buy one by one or together. */
export function PreCheckoutScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const { product, variant, modular } = useParams<'preCheckout'>();
  // Starts empty at each mount, so it tells what was added from this page and not what the basket
  // already held.
  const [addedCodes, setAddedCodes] = useState<readonly string[]>([]);
  // Shared by the look, the rows, the bar and the choice sheet, so one running action makes them
  // all busy.
  const singleAction = useSingleAction();
  const choicePrompt = useChoicePrompt();
  // This callback uses showBasket and items, which are constants declared further down. That works
  // because it runs after the render; calling it while rendering this line would throw.
  const pieces = usePieceSheet(open, (piece) => {
    if (markAdded([piece])) showBasket();
  });
  const events = useBasketEvents();
  const city = useCity(false);
  const { items, addTogether, onAddPress, onColourPress, onSizePress } = useLook({
    product,
    modular,
    city,
    events,
    singleAction,
    ask: choicePrompt.ask,
    openPiece: pieces.open,
    onAdded(addedPieces) {
      choicePrompt.setOpen(false);
      // Kept apart from the condition below because markAdded also updates the state. Placed
      // behind the "||", it would be skipped whenever several pieces are added together.
      const isWhole = markAdded(addedPieces);
      // Of a look of three, adding one piece gives the message, while adding two together opens
      // the basket. If the shopper has left this page before the adding finishes, the focus check
      // prevents a jump to the basket and the message appears instead.
      if ((addedPieces.length > 1 || isWhole) && navigation.isFocused()) showBasket();
      else AlertHelper.success({ title: t('checkOut:cartSuccessMessgae') });
    },
  });
  const openOffer = (address: string) => openListingLink(address, navigation);
  const showBasket = () => navigation.navigate('basketStack', { screen: 'basket' });
  /** Notes an added piece, and tells whether the whole look is in the basket. Then all of it can be added again. */
  function markAdded(addedPieces: readonly Pick<LookItem, 'code'>[]): boolean {
    // The new state is not readable until the next render, so the answer is worked out from this
    // list. A code that occurs twice does no harm, as the list is only searched.
    const allCodes = [...addedCodes, ...addedPieces.map(({ code }) => code)];
    // With pieces A, B and C and A and B noted, adding C makes the look whole: the list is emptied
    // and the marks disappear. A sold-out piece among the items counts too, so the look is not
    // whole while that one is missing.
    const isWhole = items.every(({ code }) => allCodes.includes(code));
    setAddedCodes(isWhole ? [] : allCodes);
    return isWhole;
  }

  useEffect(() => {
    if (!product) return;
    const { code, baseProductPK, colorVariantCode } = product;
    // Only these fields go to the engine, not the whole product model.
    const engineProduct = { code, baseProductPK, colorVariantCode };
    dispatch(RailActions.getYouMayAlsoLikeProductsForPrebasket(engineProduct));
    dispatch(RailActions.getCustomersViewedProductsForPrebasket(engineProduct));
  }, [product, dispatch]);
  const { getYouMayAlsoLikeForPrebasket, getCustomersViewedProductForPreBasket, productOfPreBasketRails } =
    RailSelector;
  const code = product?.code ?? '';
  // The rails in the store can be replaced by those of another product. The code and
  // productOfPreBasketRails let the hook tell whose they are, so this page keeps its own.
  const likeRail = useRailOfProduct(getYouMayAlsoLikeForPrebasket, code, productOfPreBasketRails);
  const viewedRail = useRailOfProduct(getCustomersViewedProductForPreBasket, code, productOfPreBasketRails);

  const promotion = usePossiblePromotion(variant);

  // What one press can add without a question. Of four pieces with one sold out and one awaiting a
  // choice, two remain and the bar offers both; once one of them is added by itself, a single
  // piece is left and the bar disappears.
  const buyablePieces = items.filter(
    ({ code, isSoldOut, needsChoice }) => !isSoldOut && !needsChoice && !addedCodes.includes(code),
  );
  const amount = sumAmounts(buyablePieces.map(({ price }) => price));
  return (
    <ToolbarPage title={t(lookWords(product && isModular(product)).complete)}>
      <ScrollView style={styles.content} contentContainerStyle={styles.cards}>
        <View style={styles.card}>
          {items.map((piece, at) => (
            <View key={piece.code} style={at > 0 && styles.divided}>
              <PieceRow
                piece={piece}
                isAdded={addedCodes.includes(piece.code)}
                isBusy={singleAction.isLoading}
                onPress={open}
                onOfferPress={openOffer}
                onAddPress={onAddPress}
                onColourPress={onColourPress}
                onSizePress={onSizePress}
              />
            </View>
          ))}
        </View>
        {promotion && (
          <View style={[styles.card, styles.promotion]} testID="possiblePromotion">
            <OfferProducts promotion={promotion} onPress={open} onBrowsePress={openOffer} />
          </View>
        )}
        <RecommendationRail rail={likeRail} events={likeEvents} onProductPress={openTile} />
        <RecommendationRail rail={viewedRail} events={likeEvents} onProductPress={openTile} />
        {product && ConfigHelper.isNewRecentlyViewed() && (
          <RecentlyViewedRail product={product} onProductPress={openTile} />
        )}
      </ScrollView>
      {buyablePieces.length > 1 && (
        <View style={styles.bar} testID="txtbgPreCheckout">
          <Text textType="medium" style={styles.amount}>
            {t('checkOut:buyThemTogether', {
              count: buyablePieces.length,
              amount: priceText(amount).replace(' ', '\u00A0'),
            })}
          </Text>
          <Button
            title={t('checkOut:addAllToBasket')}
            isBusy={singleAction.isLoading}
            onPress={() => addTogether(buyablePieces)}
            testIdButton="btnAddAllToBasket"
          />
        </View>
      )}
      {pieces.sheet}
      <ChoicePromptSheet state={choicePrompt} sizes={null} city={city} isBusy={singleAction.isLoading} />
    </ToolbarPage>
  );
}

/**
 * The content takes the height that is left, which keeps the bar below the scrolling part instead
 * of at the end of it.
 */
const styles = createStyles(({ colors, layout }) => ({
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  cards: { gap: 8, paddingBottom: 16 },
  card: { paddingHorizontal: layout.screenPadding, backgroundColor: colors.white },
  promotion: { paddingTop: 16, paddingBottom: 4 },
  divided: { borderTopWidth: 1, borderColor: colors.veryLightGray },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.veryLightGray,
    backgroundColor: colors.white,
  },
  amount: { flex: 1 },
}));
