import { type ComponentType, type ReactNode, useCallback, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import type { ListFacts } from '@/features/listing/listingTracker';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { type QuickAddProps, quickAddSheet } from './quickAddSheet';
import { wholeProduct } from './wholeProduct';

interface Options {
  isOffered?: boolean;
  /** The engine tells little of the products that it recommends. */
  isRecommended?: boolean;
  onAdded?: (product: SearchProduct) => void;
}

/** The way from a tile into the basket. Its code comes with the first press. */
export function useQuickAdd(
  list: ListFacts,
  {
    isOffered = ConfigHelper.shouldShowAddTobasketOnListingPage(),
    isRecommended = false,
    onAdded,
  }: Options = {},
) {
  const [Sheet, setSheet] = useState<ComponentType<QuickAddProps>>();
  /** A tile may be pressed while another one's product is still on its way into the basket. */
  const [pressed, setPressed] = useState<SearchProduct[]>([]);
  const load = quickAddSheet.current();

  const add = useCallback(
    async (product: SearchProduct) => {
      try {
        // What an advertisement sold is told with the purchase.
        if (!isHybris && product.isSponsoredProduct) sponsoredItems.note(product.productId).catch(() => {});
        const code = await load?.();
        if (!code) return;
        const whole = isRecommended ? await wholeProduct(product) : product;
        setSheet(() => code.AddToBasketModal);
        setPressed((others) => [...others.filter(({ id }) => id !== whole.id), whole]);
      } catch (error) {
        Logger.warn('The sheet for adding did not come', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddToCart') });
      }
    },
    [load, isRecommended],
  );

  const sheet: ReactNode =
    Sheet &&
    pressed.map((product) => (
      <Sheet
        key={product.id}
        product={product}
        list={list}
        onAdded={() => onAdded?.(product)}
        onClose={() => setPressed((all) => all.filter(({ id }) => id !== product.id))}
      />
    ));
  return { add: load && isOffered ? add : undefined, sheet };
}
