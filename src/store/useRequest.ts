import { useCallback, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

interface State<Data> {
  key: string;
  data?: Data;
  error?: unknown;
  /** Number of failures in a row. */
  failures: number;
  isLoading: boolean;
}

const stateFor = <Data>(key: string, last?: State<Data>): State<Data> =>
  last?.key === key ? last : { key, failures: 0, isLoading: true };

/**
 * A component's request for data that depends on a key, such as an order's number. `reload` sends it, always for the
 * present key: a handler may end long after the render that it came from. A response is dropped if a newer request has
 * been sent, or if the key has changed.
 */
export function useRequest<Data>(load: (key: string) => Promise<Data>, key = 'all') {
  const latest = useLatest({ load, key });
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [lastState, setState] = useState<State<Data>>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key makes effects send the request again
  const reload = useCallback(
    async ({ isEmptied = false } = {}): Promise<void> => {
      const { load: loadNow, key: presentKey } = latest.current;
      const isCurrent = ignoreEarlier();
      setState((last) => {
        // The first request changes nothing, and costs no render.
        if (last?.key !== presentKey) return last;
        return { ...last, data: isEmptied ? undefined : last.data, error: undefined, isLoading: true };
      });
      try {
        const data = await loadNow(presentKey);
        if (isCurrent()) setState({ key: presentKey, data, failures: 0, isLoading: false });
      } catch (error) {
        Logger.info('Loading data failed', error);
        if (!isCurrent()) return;
        setState((last) => {
          const state = stateFor(presentKey, last);
          return { ...state, error, failures: state.failures + 1, isLoading: false };
        });
      }
    },
    [key, latest, ignoreEarlier],
  );

  /** Shows what the shopper has saved. Responses that are still to come may be older, and are dropped. */
  function setData(data: Data): void {
    ignoreEarlier();
    setState({ key, data, failures: 0, isLoading: false });
  }
  return { ...stateFor(key, lastState), reload, setData };
}
