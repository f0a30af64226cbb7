import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { type CollectionPoint, isStation } from '@/features/storeLocator/collectionPoints';
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { storeKey } from '@/features/storeLocator/storeList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { DeliveryChoice } from '../models/deliveryChoice';
import { useDeliveryPromise } from './useDeliveryPromise';

interface Place {
  station?: FodelStation;
  areaCode: string;
}

/** The date for the chosen place, or for one that the shopper looks at before choosing it. */
export function usePlacePromise(
  cart: BroadleafCart | null,
  { mode, address, storeCode }: DeliveryChoice,
  { station, areaCode }: Place,
) {
  const navigation = useAppNavigation();
  const chosenAreaName = useSelector(AreaSelectionSelector.getAreaName);
  const [previewPlace, setPreviewPlace] = useState<CollectionPoint>();
  // Back in the step, the chosen place counts again.
  useEffect(() => navigation.addListener('focus', () => setPreviewPlace(undefined)), [navigation]);

  const store = previewPlace && !isStation(previewPlace) ? previewPlace : undefined;
  const promiseMode = store ? 'store' : mode;
  const collectionPoint = previewPlace && isStation(previewPlace) ? previewPlace : station;
  const point = promiseMode === 'point' ? collectionPoint : undefined;
  const promise = useDeliveryPromise(cart, promiseMode, {
    areaCode: point?.zipCode || areaCode,
    areaName: point?.areaName || address?.regionAreaName || chosenAreaName,
    storeCode: store ? storeKey(store) : storeCode,
  });
  return { promise, setPreviewPlace };
}
