import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { lookUp } from '../lookUp';
import { scanEvents } from '../scanEvents';

/** Milliseconds for which a label without a result is ignored, because it may still lie before the camera. */
const IGNORED_MS = 4000;

const NO_LIST = { listType: '', listId: '', listName: '', listQuery: '' };

function openProduct(navigation: AppNavigation, productId: string): void {
  const fromScreen = 'Scan';
  navigation.navigate(
    'productDetails',
    isHybris ? { code: productId, fromScreen } : { skuId: productId, fromScreen, pageInfoGa4: NO_LIST },
  );
}

/** Opens the product of a code. The camera reads the same code many times a second, so they share one look-up. */
export function useLookUp(navigation: AppNavigation) {
  const isBusy = useRef(false);
  const ignored = useRef({ code: '', until: 0 });
  const [isLoading, setLoading] = useState(false);
  const [isUnknown, setUnknown] = useState(false);
  useFocusEffect(
    useCallback(() => {
      // Coming back from the product page starts the next scan.
      isBusy.current = false;
      ignored.current.until = Date.now() + IGNORED_MS;
    }, []),
  );

  async function find(code: string, isTyped: boolean): Promise<void> {
    const barcode = code.trim();
    const { code: last, until } = ignored.current;
    if (barcode === '' || isBusy.current) return;
    if (!isTyped && barcode === last && Date.now() < until) return;
    isBusy.current = true;
    setLoading(true);
    if (isTyped && isHybris) scanEvents.typed();
    try {
      const productId = await lookUp(barcode);
      scanEvents.found(productId !== undefined, isTyped);
      if (productId === undefined) setUnknown(true);
      else if (navigation.isFocused()) {
        openProduct(navigation, productId);
        return;
      }
    } catch (error) {
      Logger.info('Looking up a barcode failed', messageOf(error));
      AlertHelper.error({ message: I18nService.t('common:genericError') });
    } finally {
      ignored.current = { code: barcode, until: Date.now() + IGNORED_MS };
      setLoading(false);
    }
    isBusy.current = false;
  }

  return {
    isLoading,
    isUnknown,
    find,
    dismissUnknown(): void {
      ignored.current.until = Date.now() + IGNORED_MS;
      setUnknown(false);
    },
  };
}
