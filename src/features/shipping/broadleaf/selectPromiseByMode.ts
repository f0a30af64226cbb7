import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isPromiseForStoresOn } from '@/features/storeLocator/deliveryPromise';
import { I18nService } from '@/i18n/I18nService';
import { CNC_KEY, HD_KEY, PICKUP_KEY } from '@/utils/constants/orders';
import type { DeliveryMode } from '../models/deliveryChoice';
import { estimateText } from '../texts/promiseText';

export const PROMISE_KEYS = { home: HD_KEY, store: CNC_KEY, point: PICKUP_KEY } as const;

export const isPromiseEnabled = (mode: DeliveryMode): boolean =>
  mode === 'store' ? isPromiseForStoresOn() : ConfigHelper.isEnableSLDPDeliveryPromise();

function describeDay(
  { deliveryEstimateMessage, formattedDeliveryDate: date }: AreaEstimate,
  mode: DeliveryMode,
): string {
  // The area's usual text is about deliveries.
  if (mode === 'store' && !isPromiseForStoresOn())
    return date ? `${I18nService.t('checkOut:pickUpBy')} ${date}` : '';
  return estimateText(deliveryEstimateMessage);
}

/** Delivery dates by mode: the cart's promised ones where these are switched on, otherwise the area's usual ones. */
export const selectPromiseByMode = createSelector(
  [UserSelector.getSLDPDeliveryPromiseData, ({ user }: RootState) => user.estimate as AreaEstimate | null],
  (promises, estimate) =>
    (mode: DeliveryMode): AreaEstimate => {
      const promise = isPromiseEnabled(mode) ? promises?.[PROMISE_KEYS[mode]] : estimate;
      return promise ? { ...promise, deliveryEstimateMessage: describeDay(promise, mode) } : {};
    },
);
