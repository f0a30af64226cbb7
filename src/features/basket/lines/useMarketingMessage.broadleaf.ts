import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { PromotionalMessage } from '@/features/product/broadleaf/productMessages';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

type Messages = Partial<Record<string, PromotionalMessage>>;

/** Loads the lines' marketing messages whenever the lines change. The old ones stay until then. */
export function useMarketingMessages(lines: readonly CartLine[]): void {
  const dispatch = useDispatch();
  const asked = JSON.stringify(lines.map(({ productId, sku }) => [productId, sku]).sort());
  useEffect(() => {
    const pairs: [productId: string, sku: string][] = JSON.parse(asked);
    if (pairs.length === 0) return undefined;
    let isCurrent = true;
    BrowseRepository.getProductMarketingMessages({
      params: {
        productIds: pairs.map(([productId]) => productId),
        baseSku: pairs.map(([, sku]) => sku),
        fromScreen: 'BASKET',
      },
    }).then(
      (messages) => isCurrent && dispatch(CartActions.saveMarketingMessage(messages)),
      (error) => Logger.info('What is said of the lines was not read', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [asked, dispatch]);
}

export const useMarketingMessage = ({ sku }: CartLine): PromotionalMessage | undefined =>
  (useSelector(CartSelector.getMarketingMessages) as Messages | null)?.[sku];
