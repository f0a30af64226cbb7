import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { promiseRequest } from '@/features/cart/broadleaf/promiseRequest';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { type AreaEstimate, BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { sheetOf } from '@/features/product/broadleaf/ProductSheet';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { messageOf } from '@/store/request';
import { HD_KEY } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { dayInWords } from '../dayInWords';
import { momentIn, type Promised, useDayPromise } from '../hooks/useDayPromise';

/** A seller sends his goods himself, from where he is. */
function sellerQuery(product: CatalogueProduct): string {
  const { vendorSourced, vendorRef = null, vendorType = null } = sheetOf(product);
  return vendorSourced ? `?vendorRef=${vendorRef}&vendorType=${vendorType}` : '';
}

interface Area {
  areaCode: string;
  areaName: string;
}

/** Delivery date of the whole basket. Nothing after a failure. */
async function promiseFor(cart: BroadleafCart, area: Area): Promise<Promised> {
  try {
    const data = promiseRequest(cart, HD_KEY, area);
    const { deliveryEstimateMessage: message = '', remainingCutoffTimeInMinutes } =
      await BrowseRepository.getDeliveryPromise(data);
    return { message, until: momentIn(remainingCutoffTimeInMinutes) };
  } catch (error) {
    Logger.info('Nobody promises a day', messageOf(error));
    return { message: '', until: 0 };
  }
}

const inWords = ({ deliveryEstimateMessage, formattedDeliveryDate, ffsDelivery }: AreaEstimate) =>
  dayInWords(deliveryEstimateMessage, ffsDelivery ? undefined : formattedDeliveryDate) ?? '';

async function estimateFor(areaCode: string, product: CatalogueProduct): Promise<Promised> {
  const estimate = (await BrowseRepository.getDeliveryEstimateForArea(areaCode, sellerQuery(product))) ?? {};
  return { message: inWords(estimate), until: momentIn(estimate.remainingCutoffTimeInMinutes) };
}

/** Delivery date for the shopper's area, else for the most common one, with the time until which it holds. */
export function useAreaEstimate(product: CatalogueProduct | undefined): { message: string; until: string } {
  const chosen = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const areaName = useSelector(AreaSelectionSelector.getAreaName);
  const cart = useSelector(CartSelector.getBlCart);
  const areaCode = chosen || ConfigHelper.getDefaultDeliveryEstimateAreaCode();
  const isPromised = ConfigHelper.isEnableSLDPDeliveryPromise() && ConfigHelper.isEnableSLDPInPDP();
  const items = cart?.cartItems ?? [];
  // The basket's date says nothing about a product that is not in it.
  const isInBasket = items.some(({ productId }) => productId === product?.id);
  const about = isPromised && isInBasket ? items.map(({ sku, quantity }) => `${sku}:${quantity}`).join() : '';
  return useDayPromise(product ? [product.id, areaCode, about].join(' ') : '', async () => {
    const promised = about && cart ? await promiseFor(cart, { areaCode, areaName }) : undefined;
    if (promised?.message || !product) return promised;
    return estimateFor(areaCode, product);
  });
}
