import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { sheetOf } from '@/features/product/broadleaf/ProductSheet';
import { stockOf } from '@/features/product/broadleaf/variants/variantChoice';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { type City, isCityNeeded, useCity } from '../delivery/useCity';
import { useAdded } from '../hooks/useAdded';
import { useInteraction } from '../hooks/useInteraction';
import { useQuestion } from '../hooks/useQuestion';
import { useProductMoves } from '../moves/useProductMoves';
import type { CatalogueProductParams } from './CatalogueProductParams';
import { addedOf } from './catalogueFacts';
import { wantedCodes } from './loadProduct';
import { labelsInSize } from './pageChoice';
import { useAddToBasket } from './useAddToBasket';
import { useAreaPromise } from './useAreaPromise';
import { useCovers } from './useCovers';
import { useFastArticles } from './useFastArticles';
import { useLook } from './useLook';
import { useOtherSizes } from './useOtherSizes';
import { usePageEvents } from './usePageEvents';
import { useProduct } from './useProduct';
import { useProductLinks } from './useProductLinks';
import { useSizeGuide } from './useSizeGuide';

/** Connects the page's separate hooks. */
export function useProductDetails(navigation: AppNavigation) {
  const params = useParams<CatalogueProductParams>();
  const interaction = useInteraction();
  const [wantedQuantity, setQuantity] = useState(1);
  const isRolledOut = useSelector(ExperimentSelector.getUIRevampDesignRollout);
  // The look stays as long as the page does.
  const [isTokenLook] = useState(Boolean(isRolledOut));

  const page = useProduct(() => {
    endPerformanceTracking(PagePerfBreakPoints.PLP_TO_PDP);
    endPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
  });
  const { choice, references, loadStock } = page;
  const left = choice && stockOf(choice, page.stock);
  // Pieces in the basket are no longer available.
  const quantity = Math.min(wantedQuantity, Math.max(1, left ?? wantedQuantity));

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
  }, []);
  usePageEvents(choice, page.isStockPending ? undefined : (left ?? 0));
  const covers = useCovers(choice);
  const ways = useProductLinks(navigation, choice);

  const needsCity = isCityNeeded(choice && sheetOf(choice.productData).conceptDelivery);
  const { chooseCity, ...chosenCity } = useCity(needsCity);
  const city: City = {
    ...chosenCity,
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
  function choose(...what: Parameters<typeof page.choose>): void {
    setQuantity(1);
    page.choose(...what);
  }

  const questions = useQuestion();
  const added = useAdded(navigation, questions);
  const { onPressBasket, recipientForm } = useAddToBasket({
    choice,
    quantity,
    left,
    cover: covers.chosen,
    city: needsCity ? city : undefined,
    interaction,
    ask: questions.ask,
    onAdded: (chosen, cover) => added.show([{ ...addedOf(chosen, cover), quantity }]),
  });
  const opened = { skuId: wantedCodes(params).id };
  const article = choice && (choice.productVariant ?? choice.variantsOfLook[0])?.sku;
  const moves = useProductMoves(navigation, opened, article ? { skuId: article } : opened);
  const look = useLook({
    choice,
    left,
    cover: covers.chosen,
    references,
    city,
    interaction,
    ask: questions.ask,
    onAdded: added.show,
  });

  return {
    ...page,
    ...ways,
    covers,
    fast: useFastArticles(choice?.productData),
    estimate: useAreaPromise(choice?.productData),
    isTokenLook,
    choose,
    left,
    quantity,
    setQuantity,
    isLoading: interaction.isLoading,
    isBusy: interaction.isLoading || page.isStockPending,
    city,
    needsCity,
    look,
    moves,
    otherSizes: useOtherSizes(references, (skuId, size) =>
      moves.openProduct({ skuId }, { productOptions: choice && labelsInSize(choice, size) }),
    ),
    added,
    questions,
    onPressBasket,
    recipientForm,
    sizeGuide: useSizeGuide({ navigation, choice, choose, isTokenLook, questions }),
  };
}
