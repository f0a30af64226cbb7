import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { stockOf } from '@/features/product/broadleaf/variants/variantChoice';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { type City, isCityNeeded, useCity } from '../delivery/useCity';
import { useProductHistory } from '../history/useProductHistory';
import { useAddedSheet } from '../hooks/useAddedSheet';
import { useChoicePrompt } from '../hooks/useChoicePrompt';
import { useSingleAction } from '../hooks/useSingleAction';
import { addedProductOf } from './choiceFacts';
import { productCodes } from './loadProduct';
import { labelsWithSize } from './pageChoice';
import { comesByFleet } from './pageFacts';
import { useAddToBasket } from './useAddToBasket';
import { useAreaPromise } from './useAreaPromise';
import { useCovers } from './useCovers';
import { useFastArticles } from './useFastArticles';
import { useLook } from './useLook';
import { useOtherSizes } from './useOtherSizes';
import { useProduct } from './useProduct';
import { useProductLinks } from './useProductLinks';
import { useRecordViews } from './useRecordViews';
import { useSizeGuide } from './useSizeGuide';

/** Connects the page's separate hooks. */
export function useProductDetails(navigation: AppNavigation) {
  const params = useParams<'productDetails'>();
  const singleAction = useSingleAction();
  const [wantedQuantity, setQuantity] = useState(1);
  const isRolledOut = useSelector(ExperimentSelector.getUIRevampDesignRollout);
  // The look stays as long as the page does.
  const [isTokenDesign] = useState(isRolledOut);

  const page = useProduct(() => {
    endPerformanceTracking(PagePerfBreakPoints.PLP_TO_PDP);
    endPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
  });
  const { choice, references, loadStock } = page;
  const stockLeft = choice && stockOf(choice, page.stock);
  // Pieces in the basket are no longer available.
  const quantity = Math.min(wantedQuantity, Math.max(1, stockLeft ?? wantedQuantity));

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
  }, []);
  useRecordViews(choice, page.isStockPending ? undefined : (stockLeft ?? 0));
  const covers = useCovers(choice);
  const links = useProductLinks(navigation, choice);

  const needsCity = isCityNeeded(choice && comesByFleet(choice.productData));
  const { chooseCity, ...cityState } = useCity(needsCity);
  const city: City = {
    ...cityState,
    chooseCity(code) {
      page.keepChoice();
      chooseCity(code);
    },
  };
  const warehouse = needsCity ? city.warehouse : undefined;
  useEffect(() => {
    if (warehouse) loadStock(warehouse);
  }, [warehouse, loadStock]);

  /** Another variant may have fewer pieces. */
  function choose(...args: Parameters<typeof page.choose>): void {
    setQuantity(1);
    page.choose(...args);
  }

  const choicePrompt = useChoicePrompt();
  const addedSheet = useAddedSheet(navigation, choicePrompt);
  const common = { choice, stockLeft, cover: covers.chosenCover, singleAction, ask: choicePrompt.ask };
  const { onPressBasket, recipientForm } = useAddToBasket({
    ...common,
    quantity,
    city: needsCity ? city : undefined,
    onAdded: (addedChoice, cover) => addedSheet.show([{ ...addedProductOf(addedChoice, cover), quantity }]),
  });
  const article = choice && (choice.productVariant ?? choice.variantsOfFirstOption[0])?.sku;
  const history = useProductHistory(navigation, productCodes(params).id, article || undefined);
  const fastArticles = useFastArticles(choice?.productData);
  const look = useLook({ ...common, references, city, onAdded: addedSheet.show });

  return {
    ...page,
    ...links,
    covers,
    fastArticles,
    estimate: useAreaPromise(
      choice?.productData,
      fastArticles.isLoading || fastArticles.skus.has(article ?? ''),
    ),
    isTokenDesign,
    choose,
    stockLeft,
    quantity,
    setQuantity,
    isLoading: singleAction.isLoading,
    isBusy: singleAction.isLoading || page.isStockPending,
    city,
    needsCity,
    look,
    history,
    otherSizes: useOtherSizes(references, (sku, size) =>
      history.openProduct(sku, { productOptions: choice && labelsWithSize(choice, size) }),
    ),
    addedSheet,
    choicePrompt,
    onPressBasket,
    recipientForm,
    sizeGuide: useSizeGuide({ navigation, choice, choose, isTokenDesign, sizeSheet: choicePrompt }),
  };
}
