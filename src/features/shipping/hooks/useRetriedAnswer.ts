import { useEffect, useReducer, useState } from 'react';
import { isOffline } from '@/api/isOffline';
import { useLatest } from '@/components/base/useLatest';
import { describeError } from '@/features/cart/services/describeError';

interface State<Value> {
  requestKey?: string;
  value?: Value;
  error?: string;
}

/**
 * The response for the current `requestKey`. Late responses for earlier ones are dropped. Without a key nothing loads.
 */
export function useRetriedAnswer<Value>(requestKey: string | undefined, load: () => Promise<Value>) {
  const [state, setState] = useState<State<Value>>({});
  const [attempt, repeat] = useReducer((tries: number) => tries + 1, 0);
  const latest = useLatest(load);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (requestKey === undefined) return undefined;
    let isCurrent = true;
    setState({});
    latest
      .current()
      .then((value) => isCurrent && setState({ requestKey, value }))
      .catch(
        (error) => isCurrent && setState({ requestKey, error: describeError(error, 'common:genericError') }),
      );
    return () => {
      isCurrent = false;
    };
  }, [requestKey, attempt, latest]);

  const isAnswered = requestKey !== undefined && state.requestKey === requestKey;
  return {
    value: isAnswered ? state.value : undefined,
    error: isAnswered ? (state.error ?? '') : '',
    isLoading: requestKey !== undefined && !isAnswered,
    /** Without a connection a known answer stays. */
    retry(): void {
      if (!isOffline() || state.value === undefined) repeat();
    },
  };
}

export type Answer<Value> = ReturnType<typeof useRetriedAnswer<Value>>;
