import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { buildPromiseRequest } from '@/features/cart/broadleaf/buildPromiseRequest';
import { needsDelivery } from '@/features/cart/broadleaf/itemDelivery';
import { loadDetailsMessages } from '@/features/content/services/detailsMessages';
import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';
import { UserActions } from '@/features/session/state/UserActions';
import { useOptionalData } from '@/store/useOptionalData';
import type { DeliveryMode } from '../models/deliveryChoice';
import { isPromiseEnabled, PROMISE_KEYS, selectPromiseByMode } from './selectPromiseByMode';

interface Place {
  areaCode: string;
  areaName: string;
  storeCode?: string;
}

/** Loads the mode's delivery date: the one promised for the cart where that is switched on, else the area's usual one. */
export function useDeliveryPromise(
  cart: BroadleafCart | null,
  mode: DeliveryMode,
  place: Place,
): AreaEstimate {
  const dispatch = useDispatch();
  const promiseByMode = useSelector(selectPromiseByMode);
  const { areaCode, areaName } = place;
  /** Only pickup depends on a store that the shopper chose. */
  const storeCode = mode === 'store' ? place.storeCode : undefined;
  const isVoltari = ConfigHelper.isConceptVoltari();
  const isNeeded = cart !== null && !isVoltari && Boolean(areaCode || mode !== 'home');
  const goodsKey = cart?.cartItems
    ?.filter(needsDelivery)
    .map(({ sku, quantity }) => `${sku}:${quantity}`)
    .join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another price of the same goods changes no day
  useEffect(() => {
    if (!isNeeded) return;
    if (isPromiseEnabled(mode)) {
      const data = buildPromiseRequest(cart, PROMISE_KEYS[mode], { areaCode, areaName, storeCode });
      dispatch(UserActions.fetchSLDPDeliveryPromise({ data }));
    } else if (areaCode && !ConfigHelper.isEnableSLDPDeliveryPromise()) {
      dispatch(UserActions.fetchEstimate({ areaCode }));
    }
  }, [isNeeded, goodsKey, mode, areaCode, areaName, storeCode, dispatch]);
  // Voltari shows a text for everybody in place of a date.
  const messages = useOptionalData(loadDetailsMessages, isVoltari && mode === 'home' ? 'all' : '');
  if (!isVoltari) return promiseByMode(mode);
  const { shortDescription, title } = messages?.deliveryMessage ?? {};
  return { deliveryEstimateMessage: shortDescription || title };
}
