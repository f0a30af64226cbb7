import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { type CollectionPoint, isStation } from '@/features/storeLocator/collectionPoints';
import { storeKey } from '@/features/storeLocator/storeList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { DeliveryChoice } from '../models/deliveryChoice';
import type { Station } from './getCollectionPointDetails';
import { usePromise } from './usePromise';

interface Place {
  station?: Station;
  areaCode: string;
}

/** The date for the chosen place, or for one that the shopper looks at before choosing it. */
export function useShownPromise(
  cart: BroadleafCart | null,
  { mode, address, storeCode }: DeliveryChoice,
  { station, areaCode }: Place,
) {
  const navigation = useAppNavigation();
  const chosenAreaName = useSelector(AreaSelectionSelector.getAreaName);
  const [previewedPlace, previewPlace] = useState<CollectionPoint>();
  // Back in the step, the chosen place counts again.
  useEffect(() => navigation.addListener('focus', () => previewPlace(undefined)), [navigation]);

  const store = previewedPlace && !isStation(previewedPlace) ? previewedPlace : undefined;
  const promiseMode = store ? 'store' : mode;
  const collectionPoint = previewedPlace && isStation(previewedPlace) ? previewedPlace : station;
  const point = promiseMode === 'point' ? collectionPoint : undefined;
  const promise = usePromise(cart, promiseMode, {
    areaCode: point?.zipCode || areaCode,
    areaName: point?.areaName || address?.regionAreaName || chosenAreaName,
    storeCode: store ? storeKey(store) : storeCode,
  });
  return { promise, previewPlace: previewPlace };
}
