import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { promiseRequest } from '@/features/cart/broadleaf/promiseRequest';
import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { CNC_KEY, HD_KEY, PICKUP_KEY } from '@/utils/AppConstants';
import type { DeliveryMode } from '../models/deliveryChoice';

const KEYS = { home: HD_KEY, store: CNC_KEY, point: PICKUP_KEY } as const;

interface Place {
  areaCode: string;
  areaName: string;
  storeCode?: string;
}

const isPromiseOn = (mode: DeliveryMode): boolean =>
  ConfigHelper.isEnableSLDPDeliveryPromise() && (mode !== 'store' || ConfigHelper.isEnableSLDPforCNC());

/** When the order comes by the way that is looked at: as promised for this cart, else as is usual for the area. */
export function usePromise(cart: BroadleafCart | null, mode: DeliveryMode, place: Place): AreaEstimate {
  const dispatch = useDispatch();
  const promises = useSelector(UserSelector.getSLDPDeliveryPromiseData);
  const estimate = useSelector(({ user }: RootState) => user.estimatedData as AreaEstimate | null);
  const { areaCode, areaName, storeCode } = place;
  const isAsked = cart !== null && !ConfigHelper.isConceptVoltari() && Boolean(areaCode || mode !== 'home');
  const goods = cart?.cartItems?.map(({ sku, quantity }) => `${sku}:${quantity}`).join();
  const lastPlaces = useRef<Partial<Record<DeliveryMode, string>>>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: another price of the same goods changes no day
  useEffect(() => {
    if (!isAsked) return;
    if (isPromiseOn(mode)) {
      const asked = [areaCode, storeCode].join();
      const { [mode]: before = asked } = lastPlaces.current;
      lastPlaces.current[mode] = asked;
      // What was promised for another place holds for nobody, also when no answer comes for this one.
      if (before !== asked) {
        dispatch(UserActions.fetchSLDPDeliveryPromiseSuccess({ ...promises, [KEYS[mode]]: undefined }));
      }
      const data = promiseRequest(cart, KEYS[mode], { areaCode, areaName, storeCode });
      dispatch(UserActions.fetchSLDPDeliveryPromise({ data }));
    } else if (areaCode && !ConfigHelper.isEnableSLDPDeliveryPromise()) {
      dispatch(UserActions.fetchEstimate({ areaCode }));
    }
  }, [isAsked, goods, mode, areaCode, areaName, storeCode, dispatch]);
  return (isPromiseOn(mode) ? promises?.[KEYS[mode]] : estimate) ?? {};
}
