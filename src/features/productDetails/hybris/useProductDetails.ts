import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { createProductLoader } from '@/features/product/hybris/createProductLoader';
import { UserSelector } from '@/features/session/state/UserSelector';
import { wordList } from '@/i18n/wordList';
import { pricesFor } from '@/models/employeePrice';
import { isGiftCard } from '@/models/isGiftCard';
import type { ProductDetail } from '@/models/ProductDetail';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { pagesOfGallery } from '../components/gallery/galleryPages';
import { shareProduct } from '../components/share/shareProduct';
import { isCityNeeded, useCity, withoutCityChoice } from '../delivery/useCity';
import { useProductHistory } from '../history/useProductHistory';
import { useChoicePrompt } from '../hooks/useChoicePrompt';
import { useSingleAction } from '../hooks/useSingleAction';
import { stockLevelOf } from './basketRules';
import { crossSellingOf } from './promotionProducts';
import { lacksSize } from './sizes';
import { useAddedSheetWithOffer } from './useAddedSheetWithOffer';
import { useAddToBasket } from './useAddToBasket';
import { useBasketEvents } from './useBasketEvents';
import { useBuyNow } from './useBuyNow';
import { useFastArticles } from './useFastArticles';
import { useLook } from './useLook';
import { usePageExperiments } from './usePageExperiments';
import { usePieceSheet } from './usePieceSheet';
import { useProduct } from './useProduct';
import { useRecordViews } from './useRecordViews';
import { useSizeGuide } from './useSizeGuide';
import { useVariantChoice } from './useVariantChoice';

/** Shares the link to the chosen colour, and reports the result. Undefined without a link. */
function useShareProduct(product?: ProductDetail, variant = product): (() => void) | undefined {
  const url = variant?.productURL || product?.productURL;
  if (!product || !url) return undefined;
  return () => {
    shareProduct({ title: product.name, url }, (isShared, reasonDetail) => {
      if (ConfigHelper.enableShareEventTrackOnlyForPW() && !ConfigHelper.isConceptPellan()) return;
      AnalyticsServiceHelper.trackProductShare({
        product: variant,
        fromScreen: 'pdp',
        reason: isShared ? 'shared' : 'not-shared',
        reasonDetail,
        productCode: variant?.productCode ?? '',
        url,
      });
    });
  };
}

/** Late answers for a page must not report or recommend anything on the next one. */
const ignoreEarlierPages = lateResponseGuard();

/** Connects the page's separate hooks. */
export function useProductDetails(navigation: AppNavigation) {
  const { code = '', correlationIdCode = '' } = useParams<'productDetails'>();
  const singleAction = useSingleAction();
  const events = useBasketEvents();
  const choicePrompt = useChoicePrompt();

  const [loader] = useState(() => createProductLoader(code, ignoreEarlierPages));
  const variants = useVariantChoice(loader);
  const page = useProduct(loader, navigation, (loaded) => {
    endPerformanceTracking(PagePerfBreakPoints.PLP_TO_PDP);
    endPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
    variants.restoreChoice(loaded);
    variants.priceChosenSize();
  });
  const { product, variant } = page;
  const isEmployee = useSelector(UserSelector.isEmployee);
  const costOf = ({ price, basePrice }: ProductDetail) =>
    pricesFor(
      { price: price.value, wasPrice: basePrice?.value ?? 0, employeePrice: price.employeePrice },
      isEmployee,
    );
  useRecordViews(product, variant);
  const experiments = usePageExperiments();
  const needsCity = isCityNeeded(product?.isLargeItem);
  const cityOfLook = useCity(needsCity);
  const city = needsCity ? cityOfLook : withoutCityChoice(cityOfLook);
  // The warehouse of another city may have fewer pieces.
  const stockLeft = variant ? stockLevelOf(variant, city.warehouse) : 1;
  const quantity = Math.min(variants.quantity, Math.max(1, stockLeft));
  const fastArticles = useFastArticles(product);
  const addedSheet = useAddedSheetWithOffer(navigation, choicePrompt);
  const common = { product, variant, quantity, city, events, singleAction };

  const addToBasket = useAddToBasket({
    ...common,
    correlationId: correlationIdCode,
    ask: choicePrompt.ask,
    onAdded(addedProduct, addedVariant, quantityAdded) {
      const { code: article, name, color, selectedSize, galleryImages } = addedVariant;
      const format = addedProduct.pdpCategories[0]?.imageFormat;
      const [picture] = pagesOfGallery(galleryImages, { withVideos: false, format });
      const choice = wordList([color, selectedSize]);
      const { price } = costOf(addedVariant);
      const addedItem = {
        code: article,
        name,
        picture: picture?.url ?? '',
        choice,
        quantity: quantityAdded,
        price,
      };
      addedSheet.show([addedItem], crossSellingOf(addedProduct, addedVariant));
    },
  });
  const buyNow = useBuyNow({ ...common, navigation, choicePrompt });
  /** A gift card has a recipient, and is paid apart from the basket. */
  const openGiftCard =
    product && isGiftCard(product)
      ? () =>
          navigation.navigate('giftCardDetails', {
            code: variant?.code ?? code,
            worth: variant?.sizeCode ? variant.price.value : undefined,
          })
      : undefined;
  const onSizeGuidePress = useSizeGuide({
    navigation,
    product,
    sizes: variant?.variants ?? [],
    selected: variant?.selectedSize ?? '',
    chooseSize: variants.chooseSize,
    sizeSheet: choicePrompt,
  });
  const history = useProductHistory(navigation, code);
  const pieces = usePieceSheet(history.openTile);
  const look = useLook({
    ...common,
    city: cityOfLook,
    modular: page.modular,
    ask: choicePrompt.ask,
    onAdded: (products, isInPassing) => (isInPassing ? addedSheet.showNotice() : addedSheet.show(products)),
    openPiece: pieces.open,
    chooseSize: variants.chooseSize,
    addPageProduct: openGiftCard ?? addToBasket,
  });

  /** Opens the article in a size that is a separate product. */
  const openSize = (event: string, sizeCode: string, name: string, label = '', size = ''): void => {
    report('pdp', event, label);
    history.exchangeProduct(sizeCode, { name, wanted: { colour: variant?.color ?? '', size } });
  };

  return {
    ...page,
    share: useShareProduct(product, variant),
    ...variants,
    quantity,
    /** Price of the chosen article for this shopper. */
    cost: variant && costOf(variant),
    experiments,
    areSellingPointsShown: useSelector(ExperimentSelector.areSellingPointsShown),
    isTrustBadgeShown: useSelector(ExperimentSelector.isTrustBadgeShown),
    events,
    history,
    openSize,
    openOtherSizes(size = ''): void {
      if (!product) return;
      const { extendedProductCode, extendedProductName } = product;
      openSize('click_plus_size', extendedProductCode, extendedProductName, '', size);
    },
    fastArticles,
    isBusy: page.isBusy || singleAction.isLoading || variants.isPriceLoading,
    isLoading: singleAction.isLoading,
    city,
    cityOfLook,
    look,
    pieceSheet: pieces.sheet,
    addedSheet,
    choicePrompt,
    missingSize: variant && lacksSize(variant, variants.wantedSize) ? variants.wantedSize : undefined,
    onBasketTap: openGiftCard ?? addToBasket,
    onBuyNowPress: openGiftCard ?? buyNow,
    onSizeGuidePress,
  };
}
