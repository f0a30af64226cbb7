import { useCallback, useEffect, useState } from 'react';
import { messageOf } from '@/store/request';
import { visitNow } from '@/store/visit';

/**
 * What only one page shows: it is loaded when the page opens and goes with it. An answer that comes after the
 * shopper has left is dropped. `load` must stay the same function.
 */
export function useOwnData<Data>(load: () => Promise<Data>) {
  const [data, setData] = useState<Data>();
  const [error, setError] = useState('');
  const reload = useCallback(async () => {
    const isOver = visitNow();
    setError('');
    try {
      const loaded = await load();
      if (!isOver()) setData(loaded);
    } catch (failure) {
      if (!isOver()) setError(messageOf(failure) || 'genericError');
    }
  }, [load]);
  useEffect(() => {
    reload();
  }, [reload]);
  return { data, error: data ? '' : error, isLoading: !data && !error, reload, setData };
}
