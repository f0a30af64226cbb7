import { useState } from 'react';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { I18nService } from '@/i18n/I18nService';
import type { ProductDetail } from '@/models/ProductDetail';
import { ignoreRepeats } from '@/utils/ignoreRepeats';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { type City, saveWarehouse } from '../delivery/useCity';
import type { Ask } from '../hooks/useChoicePrompt';
import type { SingleAction } from '../hooks/useSingleAction';
import { chosenSizeCode, getArticleCode, isInStock, isSizeMissing } from './basketRules';
import type { BasketEvents } from './useBasketEvents';

/** Milliseconds between taps that count as one press. */
const BURST = 100;

/** The page's choice, for each of its ways to buy. */
export interface Purchase {
  product?: ProductDetail;
  /** The chosen variant of that product. */
  variant?: ProductDetail;
  city: City;
  events: BasketEvents;
  singleAction: SingleAction;
}

interface Settings extends Purchase {
  quantity: number;
  correlationId: string;
  ask: Ask;
  onAdded: (product: ProductDetail, variant: ProductDetail, quantity: number) => void;
}

const showError = (message: string) => AlertHelper.error({ message });

/** Adds the chosen article, and asks for missing choices. */
export function useAddToBasket(settings: Settings) {
  const latest = useLatest(settings);

  const addToCart = (product: ProductDetail, variant: ProductDetail) =>
    latest.current.singleAction.run(async () => {
      const { quantity, correlationId, city, events, onAdded } = latest.current;
      startPerformanceTracking(PerfBreakPoints.PDP_ADD_TO_CART);
      events.adding(product, variant);
      const code = getArticleCode(variant);
      const {
        result,
        reason,
        quantityAdded = quantity,
      } = await addToBasket({
        code,
        quantity,
        threshold: product.threshold ?? quantity,
        product: variant,
        ...(city.selectedCity && { regionCode: city.selectedCity }),
        fromBasket: false,
        selectedSize: chosenSizeCode(variant),
        fromPage: 'pdp',
        vueRecoInfo: {
          correlationId,
          page_type: 'pdp',
          page_name: 'pdp',
        },
        pageSource: 'product_page',
      });
      if (result !== 'added') {
        reportFailedAdd('ProductDetailsScreen');
        showError(reason);
        return;
      }
      endPerformanceTracking(PerfBreakPoints.PDP_ADD_TO_CART);
      saveWarehouse(city);
      onAdded(product, variant, quantityAdded);
      if (quantityAdded < quantity)
        showError(I18nService.t('discovery:orderNowLowStock', { stock: quantityAdded }));
    });

  /** Handles the buttons of the page and of the size sheet. */
  function onPressBasket(): void {
    const { product, variant, city, events, ask } = latest.current;
    const askFor = (about: 'size' | 'city') =>
      ask({ about, action: 'discovery:addToBasket', repeatPress: onPressBasket });
    if (city.isMissing) {
      askFor('city');
      return;
    }
    if (!product || !variant) {
      showError(apiErrorMessage());
      return;
    }
    events.basketPressed(product, variant);
    if (isSizeMissing(variant)) askFor('size');
    else if (isInStock(variant, city.warehouse)) addToCart(product, variant);
    else showError(I18nService.t('discovery:outOfStock'));
  }

  const [onBasketTap] = useState(() => ignoreRepeats(onPressBasket, BURST));
  return onBasketTap;
}
