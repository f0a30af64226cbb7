import { useCallback, useEffect, useState } from 'react';
import { messageOf } from '@/store/request';
import { latestOnly } from '@/utils/latestOnly';
import type { CustomerDefaultPos } from '../models/CustomerDefaultPos';
import { defaultStores } from '../services/defaultStores';

interface Known {
  stores: CustomerDefaultPos[];
  isLoading: boolean;
  errorMessage: string;
}

/** The account's collection stores, one for each brand. `reload` after one has been chosen, or to try again. */
export function useDefaultStores(): Known & { reload: () => Promise<void> } {
  const [known, setKnown] = useState<Known>({ stores: [], isLoading: true, errorMessage: '' });
  const [begin] = useState(latestOnly);

  const reload = useCallback(async () => {
    const isCurrent = begin();
    setKnown((before) => ({ ...before, isLoading: true, errorMessage: '' }));
    const [stores, errorMessage] = await defaultStores.fetch().then(
      (answer) => [answer, ''] as const,
      (error) => [undefined, messageOf(error)] as const,
    );
    if (isCurrent()) {
      setKnown((before) => ({ stores: stores ?? before.stores, isLoading: false, errorMessage }));
    }
  }, [begin]);

  useEffect(() => {
    reload();
  }, [reload]);
  return { ...known, reload };
}
