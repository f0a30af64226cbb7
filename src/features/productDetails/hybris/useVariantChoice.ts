import { useRef, useState } from 'react';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { ProductLoader } from '@/features/product/hybris/createProductLoader';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import { useParams } from '@/navigation/useAppNavigation';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { loadColour } from './productReports';

/** The shopper's choice of colour, size and quantity. */
export function useVariantChoice(loader: ProductLoader) {
  const params = useParams<'productDetails'>();
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [quantity, setQuantity] = useState(1);
  const [isPriceLoading, setPriceLoading] = useState(false);
  /** The last wanted size, even if the shown colour doesn't have it. */
  const [wantedSize, setWantedSize] = useState('');
  /** The pressed colour is marked at once, so that another press can replace it. */
  const [pendingColour, setPendingColour] = useState('');
  /** The pending request for a colour, with the size that was pressed meanwhile. That size is chosen afterwards. */
  const colourRequest = useRef<{ size?: string }>(undefined);

  const previousChoice = useRef(params.wanted);

  const reportColour = (colour = '', isFast: boolean) => {
    if (isFast) report('fulfil_from_store', 'colour_variant_switch', colour);
    report('pdp', 'colour_variant_switch', colour);
    AnalyticsServiceHelper.trackGa4CustomEvent('colour_Scroll', {
      eventName: 'pdp',
      parameterName: 'colour_variant_switch',
      label: colour,
    });
  };

  const shownSizes = () => loader.get().variant?.variants.filter(({ size }) => size) ?? [];

  /** Another colour needs a new choice of size, unless there is only one. */
  const resetSize = (code: string) => {
    const sizes = shownSizes();
    loader.chooseSize(sizes.length === 1 ? sizes[0].code : code);
  };

  const chooseSizeByLabel = (label: string) => {
    setWantedSize(label);
    const matchingSize = shownSizes().find(({ size }) => size === label);
    if (matchingSize) chooseSize(matchingSize.code);
  };

  /** `isFast` is true when the colour has fast delivery. */
  async function chooseColour(product: ProductDetail, code: string, isFast: boolean): Promise<void> {
    ignoreEarlier();
    const change: typeof colourRequest.current = {};
    colourRequest.current = change;
    setPendingColour(code);
    setPriceLoading(false);
    setQuantity(1);
    reportColour(product.variants.find((colour) => colour.code === code)?.colorEn, isFast);
    const outcome = await loadColour(loader, code, params);
    if (colourRequest.current !== change) return;
    colourRequest.current = undefined;
    setPendingColour('');
    if (outcome === 'outdated') return;
    if (outcome === 'loaded') resetSize(code);
    else AlertHelper.error({ message: apiErrorMessage() });
    if (change.size) chooseSizeByLabel(change.size);
  }

  /** A size counts as chosen once its own price is there. */
  async function chooseSize(code: string): Promise<void> {
    if (colourRequest.current) {
      colourRequest.current.size = shownSizes().find((size) => size.code === code)?.size;
      return;
    }
    const isCurrent = ignoreEarlier();
    setPriceLoading(true);
    try {
      const prices = await ProductDetailService.getPricePromotionData(code);
      const size = shownSizes().find((other) => other.code === code);
      if (!isCurrent() || !size) return;

      loader.chooseSize(code, prices);
      setQuantity(1);
      setWantedSize(size.size);
      report('pdp', 'size_selected', size.size);
    } catch (error) {
      Logger.warn('Loading the price of a size failed', error);
      if (isCurrent()) AlertHelper.error({ message: apiErrorMessage() });
    } finally {
      if (isCurrent()) setPriceLoading(false);
    }
  }

  /** Loads the current price and possible offers again. False when that fails. */
  async function reloadPrice(): Promise<boolean> {
    const currentVariant = () => loader.get().variant;
    const { code = '', sizeCode = '' } = currentVariant() ?? {};
    try {
      const prices = await ProductDetailService.getPricePromotionData(sizeCode || code);
      if (currentVariant()?.code !== code || currentVariant()?.sizeCode !== sizeCode) return true;
      if (sizeCode) loader.chooseSize(sizeCode, prices);
      else loader.showPrices(prices);
      return true;
    } catch (error) {
      Logger.warn('Loading the current price failed', error);
      return false;
    }
  }

  const updateQuantity = (next: number) => {
    const action = next > quantity ? 'quantity_increase' : 'quantity_decrease';
    if (ConfigHelper.isSimplifiedPDPEnabled()) report('simplified_pdp', 'pdp_clicks', 'quantity_select');
    else report('pdp', action, loader.get().product?.name);
    setQuantity(next);
  };

  return {
    quantity,
    updateQuantity,
    isPriceLoading,
    wantedSize,
    pendingColour,
    chooseColour,
    chooseSize,
    reloadPrice,
    /** Chooses the colour and size that were chosen on the previous product's page. */
    restoreChoice(product: ProductDetail): void {
      const { colour: name, size: label } = previousChoice.current ?? {};
      previousChoice.current = undefined;
      const colour = product.variants.find(({ color }) => name && color === name);
      if (colour && colour.code !== loader.get().variant?.code) chooseColour(product, colour.code, false);
      if (!label) return;
      if (colourRequest.current) colourRequest.current.size = label;
      else chooseSizeByLabel(label);
    },
    /**
     * A product loads with its colour's price, so the price of an already chosen size is loaded again. A size that a
     * link has chosen doesn't stay without its price.
     */
    async priceChosenSize(): Promise<void> {
      const { code = '', sizeCode, price } = loader.get().variant ?? {};
      if (!sizeCode || !price || (!wantedSize && shownSizes().length < 2)) return;
      // A size that the shopper has pressed has a price, or its request is still under way and mustn't be cancelled.
      if (wantedSize || isPriceLoading) return void reloadPrice();
      const isCurrent = ignoreEarlier();
      setPriceLoading(true);
      const isPriced = await reloadPrice();
      if (!isCurrent()) return;
      setPriceLoading(false);
      if (!isPriced) resetSize(code);
    },
  };
}
