import { useEffect } from 'react';
import { isOffline } from '@/api/isOffline';
import { backEndReason } from '@/api/messageForShopper';
import { useLatest } from '@/components/base/useLatest';
import { describeError } from '@/features/cart/services/describeError';
import { useRequest } from '@/store/useRequest';

/** Data that the delivery step can't do without, loaded for each key except an empty one. */
export function useDeliveryData<Data>(load: (key: string) => Promise<Data>, key: string) {
  const { data, error, isLoading, reload } = useRequest(load, key);
  const latestKey = useLatest(key);
  useEffect(() => {
    if (key) reload();
  }, [key, reload]);
  return {
    data,
    error: error ? describeError(error, 'common:genericError') : '',
    /** The back end's own words for the error, which don't change with the texts for shoppers. */
    reason: backEndReason(error),
    isLoading: key !== '' && isLoading,
    /** Known data may be wrong by now, so it disappears at once, but not without a connection. */
    retry(): void {
      if (latestKey.current && !(data && isOffline())) reload({ isEmptied: true });
    },
  };
}
