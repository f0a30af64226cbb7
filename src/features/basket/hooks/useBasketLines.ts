import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AppState } from 'react-native';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartService } from '@/features/cart/services/CartService';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { changeQueue } from '@/utils/changeQueue';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { basketEvents } from '../basketEvents';
import { keyOf } from '../lines/lineFacts';
import { pendingLines, usePendingLines } from '../lines/pendingLines';
import { saveForLater } from '../lines/saveForLater';

/** Asks first where removals can't be undone. */
function confirmAndRemove(line: CartLine): void {
  const remove = () => {
    pendingLines.startRemoval(line);
    pendingLines.flush();
  };
  AlertHelper.showAlert(
    ConceptUtils.getLocalizedConceptName(),
    I18nService.t('checkOut:removeProductAlert'),
    { text: I18nService.t('common:remove'), onPress: remove },
    { text: I18nService.t('common:cancel') },
  );
}

/** Changes of the basket's lines, with those that are still being made. */
export function useBasketLines() {
  const pending = usePendingLines();
  const [pendingQuantities, setPendingQuantities] = useState<Partial<Record<string, number>>>({});
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [enqueue] = useState(changeQueue);

  // Leaving the screen ends the time to undo.
  useFocusEffect(
    useCallback(() => {
      const subscription = AppState.addEventListener('change', (state) => {
        if (state !== 'active') pendingLines.flush();
      });
      return () => {
        subscription.remove();
        pendingLines.flush();
      };
    }, []),
  );

  /** Quick steps are combined: after the request under way, only the last quantity is sent. */
  async function setQuantity(line: CartLine, quantity: number): Promise<void> {
    const key = keyOf(line);
    if (quantity === (pendingQuantities[key] ?? line.quantity)) return;
    const isCurrent = ignoreEarlier(key);
    setPendingQuantities((others) => ({ ...others, [key]: quantity }));
    try {
      await enqueue(async () => {
        if (!isCurrent()) return;
        startPerformanceTracking(PerfBreakPoints.UPDATE_CART);
        await CartService.setQuantity(line, quantity);
        endPerformanceTracking(PerfBreakPoints.UPDATE_CART);
        basketEvents.trackQuantityChange(line, quantity);
      });
    } catch (error) {
      if (isCurrent()) AlertHelper.error({ title: apiErrorMessage(messageOf(error)) });
    } finally {
      if (isCurrent()) setPendingQuantities(({ [key]: _done, ...others }) => others);
    }
  }

  const isSaving = Object.keys(pendingQuantities).length > 0;
  return {
    pending,
    pendingQuantities,
    /** The sums on the screen are about to change. */
    isChanging: pending.length > 0 || isSaving,
    /** True when no quantity is being saved and some line will stay. */
    isReady: (basket: Cart): boolean =>
      !isSaving &&
      flattenEntries(basket.entries).some((line) => pending.every(({ key }) => key !== keyOf(line))),
    setQuantity,
    remove: (line: CartLine) =>
      ConfigHelper.isEnableRemoveUndo ? pendingLines.startRemoval(line) : confirmAndRemove(line),
    save: (line: CartLine) => saveForLater(line),
    undo: pendingLines.undo,
  };
}
