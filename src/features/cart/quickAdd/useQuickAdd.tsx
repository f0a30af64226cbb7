import { type ComponentType, type ReactNode, useCallback, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import type { ListFacts } from '@/features/listing/reports/listingTracker';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { type QuickAddProps, quickAddSheet } from './quickAddSheet';
import { wholeProduct } from './wholeProduct';

interface Options extends Pick<QuickAddProps, 'wanted'> {
  isOffered?: boolean;
  /** True for recommended products, whose data is incomplete. */
  isRecommended?: boolean;
  onAdded?: (product: SearchProduct) => void;
}

interface Pressed extends Pick<QuickAddProps, 'vueRecoInfo'> {
  product: SearchProduct;
  mayOpen: () => boolean;
  /** Ends the press, once its result is visible. */
  end: () => void;
}

/**
 * Adds products to the basket from their tiles. The code is loaded with the first press. Of several pressed products,
 * those without a choice are all added; a sheet opens only for the last one. A press lasts until its sheet or its
 * notice shows.
 */
export function useQuickAdd(
  list: ListFacts,
  {
    isOffered = ConfigHelper.shouldShowAddToBasketOnListingPage(),
    isRecommended = false,
    wanted,
    onAdded,
  }: Options = {},
) {
  const [Sheet, setSheet] = useState<ComponentType<QuickAddProps>>();
  const [pressed, setPressed] = useState<readonly Pressed[]>([]);
  const last = useRef('');
  const navigation = useAppNavigation();
  const load = quickAddSheet.current();

  const add = useCallback(
    async (tile: SearchProduct, vueRecoInfo?: QuickAddProps['vueRecoInfo']) => {
      last.current = tile.id;
      const mayOpen = () => last.current === tile.id && navigation.isFocused();
      try {
        // Sales of advertised products are reported with the purchase.
        if (!isHybris && tile.isSponsoredProduct) sponsoredItems.note(tile.productId).catch(() => {});
        const code = await load?.();
        if (!code) return;
        const product = isRecommended ? await wholeProduct(tile) : tile;
        setSheet(() => code.AddToBasketModal);
        await new Promise<void>((end) =>
          setPressed((others) => {
            if (!others.some((other) => other.product.id === product.id))
              return [...others, { product, vueRecoInfo, mayOpen, end }];
            end();
            return others;
          }),
        );
      } catch (error) {
        Logger.warn('Loading the sheet for adding failed', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddToCart') });
      }
    },
    [load, isRecommended, navigation],
  );

  const sheet: ReactNode =
    Sheet &&
    pressed.map(({ product, vueRecoInfo, mayOpen, end }) => (
      <Sheet
        key={product.id}
        product={product}
        list={list}
        wanted={wanted}
        vueRecoInfo={vueRecoInfo}
        mayOpen={mayOpen}
        onAdded={() => onAdded?.(product)}
        onOpened={end}
        onClose={() => {
          end();
          setPressed((now) => now.filter((other) => other.product.id !== product.id));
        }}
      />
    ));
  return { add: load && isOffered ? add : undefined, sheet };
}
