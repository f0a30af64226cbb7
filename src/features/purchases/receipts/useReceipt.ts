import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';

/** The stored receipt. With a number, only the receipt of that number, loaded if necessary. */
export function useReceipt(orderNumber?: string) {
  const dispatch = useDispatch();
  const json = useSelector(UserSelector.getInvoiceDetails);
  const error = useSelector(UserSelector.getInvoiceDetailErrorMessage);
  const isLoading = useSelector(UserSelector.getInvoiceDetailLoading);
  const held = useMemo(() => (json ? readModel(Receipt, json) : undefined), [json]);
  const receipt = orderNumber === undefined || held?.orderNumber === orderNumber ? held : undefined;
  const load = useCallback(() => {
    if (orderNumber) dispatch(UserActions.fetchPurchaseDetails({ orderNumber }));
  }, [dispatch, orderNumber]);
  const latest = useLatest(receipt);
  const loaded = useRef<() => void>(undefined);
  // Another tab may have opened another receipt.
  useFocusEffect(
    useCallback(() => {
      if (loaded.current !== load || !latest.current) load();
      loaded.current = load;
    }, [load, latest]),
  );
  return { receipt, error: receipt ? '' : error, isLoading: !receipt && (isLoading || !error), load };
}
