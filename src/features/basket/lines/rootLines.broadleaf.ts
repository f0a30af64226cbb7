import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { PromotionalMessage } from '@/features/product/broadleaf/productMessages';
import type { TextKey } from '@/i18n/TextKey';
import { useOptionalData } from '@/store/useOptionalData';
import { flagOf } from '@/utils/flagOf';

/** Broadleaf sends the cashback with each line. */
export const useCashbackTag = ({ itemAdjustments }: CartLine): TextKey | undefined =>
  itemAdjustments.some(({ offerRef }) => flagOf(offerRef?.attributes?.item_future_credit))
    ? 'ovantiPayWallet:cashbackEligible'
    : undefined;

const areForeignLinesMarked = (): boolean =>
  ConfigHelper.isInternationalShippingRailEnabled() && ConfigHelper.isInternationalShippingFromMdcEnabled();

/** Loads which articles ship from another country whenever the lines change: the cart itself does not tell. */
export function useForeignLines(cart: Cart | null): void {
  const dispatch = useDispatch();
  const articles = (cart?.entries ?? [])
    .map(({ sku }) => sku)
    .sort()
    .join();
  const cartId = cart?.cartId;
  useEffect(() => {
    if (articles && cartId && areForeignLinesMarked())
      dispatch(CartActions.getArticlesFromAbroad({ cartId }));
  }, [articles, cartId, dispatch]);
}

export const useIsFromAbroad = ({ sku }: CartLine): boolean =>
  useSelector(CartSelector.getArticlesFromAbroad).includes(sku);

type Messages = Partial<Record<string, PromotionalMessage>>;

function loadMessages(articlesJson: string): Promise<Messages> {
  const pairs: [productId: string, sku: string][] = JSON.parse(articlesJson);
  const productIds = pairs.map(([productId]) => productId);
  const skus = pairs.map(([, sku]) => sku);
  return BrowseRepository.getProductMarketingMessages(productIds, skus, 'BASKET');
}

/** Loads the lines' marketing messages whenever the lines change. The old ones stay until then. */
export function useMarketingMessages(lines: readonly CartLine[]): void {
  const dispatch = useDispatch();
  const articlesJson = JSON.stringify(lines.map(({ productId, sku }) => [productId, sku]).sort());
  const messages = useOptionalData(loadMessages, lines.length > 0 ? articlesJson : '');
  useEffect(() => {
    if (messages) dispatch(CartActions.saveMarketingMessages(messages));
  }, [messages, dispatch]);
}

export const useMarketingMessage = ({ sku }: CartLine): PromotionalMessage | undefined =>
  (useSelector(CartSelector.getMarketingMessages) as Messages | null)?.[sku];
