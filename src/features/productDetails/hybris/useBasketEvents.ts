import type { Store } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { ClickEvents, PageTypeEvents } from '@/features/experiments/vocabulary';
import type { ProductDetail } from '@/models/ProductDetail';

function basketEvents({ getState }: Pick<Store<RootState>, 'getState'>) {
  /** The article whose conversion was reported to the search. */
  let convertedCode = '';
  const sendEngineEvent = (eventName: string) => RecommendationsService.trackMonetateABTest(eventName);
  const trackConversion = (productCode: string, product?: ProductDetail) =>
    AnalyticsServiceHelper.trackConversionEvent({ productCode, baseCode: product?.baseProduct });
  const isReturnableDropShip = ({ vendor, returnable }: ProductDetail) => vendor.isDropShip && returnable;

  /** Reports which texts under test are shown, to measure whether they help to sell. */
  function reportShownTexts({ isDropShip }: ProductDetail): void {
    const state = getState();
    if (isDropShip && ExperimentSelector.isSellersDayShown(state))
      sendEngineEvent(ClickEvents.DSVDeliveryMSG);
    if (ExperimentSelector.areSellingPointsShown(state)) sendEngineEvent(ClickEvents.showUSPonPDP);
  }

  return {
    basketPressed(product: ProductDetail, { code }: ProductDetail): void {
      sendEngineEvent(ClickEvents.PDP_ATC);
      // Reported once for each page: the search learns from the first interest only.
      if (code && !convertedCode) {
        trackConversion(code, product);
        convertedCode = code;
      }
      if (isReturnableDropShip(product)) sendEngineEvent(ClickEvents.Non_Returnable_Dropship_PDP);
    },
    adding(product: ProductDetail, { code }: ProductDetail): void {
      report('add_to_basket', 'add_to_cart_product_detail_page', code);
      report('pdp', 'pdp_simplified_pdp', 'clicked');
      if (ConfigHelper.isEnhancedSimplifiedPDPEnabled()) report('pdp', 'pdp_simplified_pdp', 'clicked');
      if (product.numberOfReviews > 0) sendEngineEvent(PageTypeEvents.PDP_ATC_Ratings);
      if (code !== convertedCode) trackConversion(code, product);
    },
    offerFollowed: () => sendEngineEvent(PageTypeEvents.PROMO_EXPOSURE_PDP),
    buyNowPressed(product: ProductDetail | undefined, variant: ProductDetail | undefined): void {
      report('pdp', 'buy_now_clicked', product?.name);
      sendEngineEvent(ClickEvents.PDP_ATC);
      if (product) reportShownTexts(product);
      if (variant?.code) trackConversion(variant.code, product);
    },
    addAllPressed(product: ProductDetail): void {
      sendEngineEvent(ClickEvents.ADD_ALL_PRODUCTS_CTA_PDP);
      if (isReturnableDropShip(product)) sendEngineEvent(ClickEvents.Non_Returnable_Dropship_PDP);
      reportShownTexts(product);
    },
  };
}

export type BasketEvents = ReturnType<typeof basketEvents>;

/** Analytics events of adding and of the checkout. */
export function useBasketEvents(): BasketEvents {
  const store = useStore<RootState>();
  const [events] = useState(() => basketEvents(store));
  return events;
}
