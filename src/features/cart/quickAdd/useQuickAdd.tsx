import { type ComponentType, type ReactNode, useCallback, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import type { ListFacts } from '@/features/listing/reports/listingTracker';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { type QuickAddProps, quickAddSheet, type SheetChoice } from './quickAddSheet';

interface Options extends Pick<QuickAddProps, 'preferredOptions'> {
  isOffered?: boolean;
  /** True for recommended products. At Hybris, their sizes and colours are missing. */
  isRecommended?: boolean;
  onAdded?: (product: SearchProduct, choice?: SheetChoice) => void;
}

interface PressedTile extends Pick<QuickAddProps, 'vueRecoInfo'> {
  product: SearchProduct;
  mayOpen: () => boolean;
  /** Ends the press, once its result is visible. */
  endPress: () => void;
}

async function loadProductWithSizes(id: string): Promise<SearchProduct> {
  const { products } = await AlgoliaService.getProductsById({ facetFilters: [`objectID:${id}`] });
  if (!products[0]) throw new Error('The search does not know this product');
  return products[0];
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
    preferredOptions,
    onAdded,
  }: Options = {},
) {
  const [Sheet, setSheet] = useState<ComponentType<QuickAddProps>>();
  const [pressedTiles, setPressedTiles] = useState<readonly PressedTile[]>([]);
  const lastPressedId = useRef('');
  const navigation = useAppNavigation();
  const loadSheet = quickAddSheet.current();

  const add = useCallback(
    async (tile: SearchProduct, vueRecoInfo?: QuickAddProps['vueRecoInfo']) => {
      lastPressedId.current = tile.id;
      const mayOpen = () => lastPressedId.current === tile.id && navigation.isFocused();
      try {
        // Sales of advertised products are reported with the purchase.
        if (!isHybris && tile.isSponsoredProduct) sponsoredItems.note(tile.productId).catch(() => {});
        const sheetModule = await loadSheet?.();
        if (!sheetModule) return;
        const product = isHybris && isRecommended ? await loadProductWithSizes(tile.id) : tile;
        setSheet(() => sheetModule.AddToBasketModal);
        await new Promise<void>((endPress) =>
          setPressedTiles((tiles) => {
            if (!tiles.some((other) => other.product.id === product.id))
              return [...tiles, { product, vueRecoInfo, mayOpen, endPress }];
            endPress();
            return tiles;
          }),
        );
      } catch (error) {
        Logger.warn('Loading the sheet for adding failed', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddToCart') });
      }
    },
    [loadSheet, isRecommended, navigation],
  );

  const sheet: ReactNode =
    Sheet &&
    pressedTiles.map(({ product, vueRecoInfo, mayOpen, endPress }) => (
      <Sheet
        key={product.id}
        product={product}
        list={list}
        preferredOptions={preferredOptions}
        vueRecoInfo={vueRecoInfo}
        mayOpen={mayOpen}
        onAdded={(choice) => onAdded?.(product, choice)}
        onOpened={endPress}
        onClose={() => {
          endPress();
          setPressedTiles((tiles) => tiles.filter((other) => other.product.id !== product.id));
        }}
      />
    ));
  return { add: loadSheet && isOffered ? add : undefined, sheet };
}
