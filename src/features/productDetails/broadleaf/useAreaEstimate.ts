import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { promiseRequest } from '@/features/cart/broadleaf/promiseRequest';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { type AreaEstimate, BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { sheetOf } from '@/features/product/broadleaf/ProductSheet';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { messageOf } from '@/store/request';
import { HD_KEY } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { dayInWords } from '../dayInWords';
import { useAnswerFor } from '../hooks/useAnswerFor';

/** A seller sends his goods himself, from where he is. */
export function sellerQuery(product: CatalogueProduct): string {
  const { vendorSourced, vendorRef = null, vendorType = null } = sheetOf(product);
  return vendorSourced ? `?vendorRef=${vendorRef}&vendorType=${vendorType}` : '';
}

interface Area {
  areaCode: string;
  areaName: string;
}

/** What is promised for the basket, to which this product would be added. A failure promises nothing. */
async function promiseFor(cart: BroadleafCart, area: Area): Promise<string> {
  try {
    const data = promiseRequest(cart, HD_KEY, area);
    return (await CheckoutRepository.getSLDPDeliveryPromiseAPI(data)).deliveryEstimateMessage ?? '';
  } catch (error) {
    Logger.info('Nobody promises a day', messageOf(error));
    return '';
  }
}

const inWords = ({ deliveryEstimateMessage, formattedDeliveryDate, ffsDelivery }: AreaEstimate = {}) =>
  dayInWords(deliveryEstimateMessage, ffsDelivery ? undefined : formattedDeliveryDate);

/** When it comes to the shopper's area, else to where most live. */
export function useAreaEstimate(product: CatalogueProduct | undefined): string | undefined {
  const chosen = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const areaName = useSelector(AreaSelectionSelector.getAreaName);
  const cart = useSelector(CartSelector.getBlCart);
  const areaCode = chosen || ConfigHelper.getDefaultDeliveryEstimateAreaCode();
  const isPromised = ConfigHelper.isEnableSLDPDeliveryPromise() && ConfigHelper.isEnableSLDPInPDP();
  const goods = cart?.cartItems?.map(({ sku, quantity }) => `${sku}:${quantity}`).join() ?? '';
  const about = isPromised ? goods : '';
  return useAnswerFor(
    'The day of delivery',
    product ? [product.id, areaCode, about].join(' ') : '',
    async () => {
      const promised = about && cart ? await promiseFor(cart, { areaCode, areaName }) : '';
      if (promised || !product) return promised;
      return inWords(await BrowseRepository.getDeliveryEstimateForArea(areaCode, sellerQuery(product)));
    },
  );
}
