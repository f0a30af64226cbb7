import { useCallback, useEffect, useState } from 'react';
import { messageOf } from '@/store/request';
import { visitNow } from '@/store/visit';
import { latestOnly } from '@/utils/latestOnly';

/**
 * What only one page shows: it is loaded when the page opens and goes with it. An answer that comes after the
 * shopper has left, or after a newer one, is dropped. `load` must stay the same function.
 */
export function useOwnData<Data>(load: () => Promise<Data>) {
  const [data, setData] = useState<Data>();
  const [error, setError] = useState('');
  const [begin] = useState(latestOnly);
  const reload = useCallback(async () => {
    const isOther = visitNow();
    const isCurrent = begin();
    const counts = () => isCurrent() && !isOther();
    setError('');
    try {
      const loaded = await load();
      if (counts()) setData(loaded);
    } catch (failure) {
      if (counts()) setError(messageOf(failure) || 'genericError');
    }
  }, [load, begin]);
  useEffect(() => {
    reload();
  }, [reload]);
  return { data, error: data ? '' : error, isLoading: !data && !error, reload, setData };
}
