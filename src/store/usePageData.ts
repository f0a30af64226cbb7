import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { messageOf } from '@/store/request';
import { latestOnly } from '@/utils/latestOnly';

/**
 * Data of a single page, loaded each time the page comes forward and dropped when it closes. An answer that comes after
 * a newer one is dropped. `load` must stay the same function.
 */
export function usePageData<Data>(load: () => Promise<Data>) {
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
    /** The page's own changes are newer than any answer on its way. */
    setData(changed: Data): void {
      begin();
      setData(changed);
    },
  };
}
