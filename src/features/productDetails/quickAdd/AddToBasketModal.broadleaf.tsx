import { useEffect } from 'react';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { type AddPlace, buildArticleToAdd } from '@/features/cart/broadleaf/buildArticleToAdd';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { needsNoChoice } from '@/features/product/broadleaf/variants/loadChoice';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { useTranslation } from '@/i18n/useTranslation';
import { isOnBloomreach } from '@/navigation/links/searchEngines';
import { Logger } from '@/utils/Logger';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { PieceSheet } from '../broadleaf/PieceSheet';
import { openingChoice } from '../broadleaf/pageChoice';
import { usePieceSheet } from '../broadleaf/usePieceSheet';
import { CityChoice } from '../delivery/CityChoice';
import { isCityNeeded, saveWarehouse, useCity } from '../delivery/useCity';
import { sourceOfAdd } from './sourceOfAdd';

/** Place of the press: a listing, or one of the basket's rails. */
function placeOf({ listType, listId, listName }: QuickAddProps['list']): AddPlace {
  if (listType === 'cart_reco')
    return { pageSource: 'cart_reco', isFromRecommendation: true, source: 'Cart' };
  const origin = listType === 'category_listing' ? { category: listId } : { searchTerm: listName };
  return { page: 'ProductSearch', pageSource: listType, source: 'PLP', ...origin };
}

/** Adds a listed product to the basket, after a sheet for colour, size and city where there is a choice. */
export function AddToBasketModal({
  product,
  list,
  preferredOptions: wanted,
  onAdded,
  onOpened,
  onClose,
  mayOpen = () => true,
}: QuickAddProps) {
  const { t } = useTranslation();
  const sheet = usePieceSheet();
  const city = useCity(isCityNeeded(product.isLargeItem));

  const { loadWarehouse } = sheet;
  useEffect(() => {
    if (city.warehouse) loadWarehouse(city.warehouse);
  }, [city.warehouse, loadWarehouse]);

  function showRefusal(message: string): void {
    AlertHelper.error({ message });
    reportFailedAdd(sourceOfAdd(list, 'AddToBasketModalPLP'));
  }

  const { isBusy, onPress: addChoice } = useBusyPress(async (choice: VariantChoice) => {
    const article = buildArticleToAdd(choice, { warehouseCode: city.warehouse, ...placeOf(list) });
    if (!article) {
      AlertHelper.error({ message: t('discovery:selectASize') });
      return;
    }
    const trace = isOnBloomreach() ? PerfBreakPoints.PLP_BLR_ADD_TO_CART : PerfBreakPoints.PLP_ADD_TO_CART;
    startPerformanceTracking(trace);
    const { result, reason } = await addToBasket(article);
    if (result !== 'added') showRefusal(reason);
    else {
      endPerformanceTracking(trace);
      saveWarehouse(city);
      onAdded?.();
      AlertHelper.success({ message: t('discovery:addedListed', { product: product.name }) });
      onClose();
    }
  });

  async function addOrOpenSheet(): Promise<void> {
    try {
      const [catalogueProduct] = await BrowseRepository.getProductBySku(product.sku || product.id);
      if (!catalogueProduct) throw new Error('The product is gone');
      const piece = openingChoice(catalogueProduct, { id: product.id, productOptions: wanted });
      if (needsNoChoice(piece.choice) && !city.isMissing) {
        await addChoice(piece.choice);
        onClose();
      } else if (mayOpen()) {
        sheet.open(piece);
        onOpened?.();
      } else onClose();
    } catch (error) {
      Logger.info('Loading a listed product failed', error);
      showRefusal(t('discovery:failedToAddToCart'));
      onClose();
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: pressed once, begun once
  useEffect(() => {
    if (!city.isLoading) addOrOpenSheet();
  }, [city.isLoading]);

  return (
    <PieceSheet
      state={{ ...sheet, close: onClose }}
      isBusy={isBusy}
      onAddPress={() => {
        if (city.isMissing) AlertHelper.error({ message: t('discovery:chooseCity') });
        else if (sheet.piece) addChoice(sheet.piece.choice);
      }}
    >
      {city.isNeeded && <CityChoice city={city} />}
    </PieceSheet>
  );
}
