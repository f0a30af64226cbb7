import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { messageOf } from '@/store/request';
import { latestOnly } from '@/utils/latestOnly';

/**
 * What only one page shows: it is loaded whenever the page comes forward, and goes with it. An answer that comes after
 * a newer one is dropped. `load` must stay the same function.
 */
export function useOwnData<Data>(load: () => Promise<Data>) {
  const [data, setData] = useState<Data>();
  const [error, setError] = useState('');
  const [begin] = useState(latestOnly);
  const reload = useCallback(async () => {
    const isCurrent = begin();
    setError('');
    try {
      const loaded = await load();
      if (isCurrent()) setData(loaded);
    } catch (failure) {
      if (isCurrent()) setError(messageOf(failure) || 'genericError');
    }
  }, [load, begin]);
  useFocusEffect(
    useCallback(() => {
      reload();
    }, [reload]),
  );
  return {
    data,
    error: data ? '' : error,
    isLoading: !data && !error,
    reload,
    /** What the page has changed itself is newer than any answer that is still on its way. */
    setData(changed: Data): void {
      begin();
      setData(changed);
    },
  };
}
