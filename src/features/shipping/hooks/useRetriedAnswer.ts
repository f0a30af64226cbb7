import { useEffect, useReducer, useState } from 'react';
import { isOffline } from '@/api/isOffline';
import { useLatest } from '@/components/base/useLatest';
import { reasonOf } from '@/features/cart/services/reasonOf';

interface State<Value> {
  question?: string;
  value?: Value;
  error?: string;
}

/**
 * The answer to the current question. Late answers to earlier ones are dropped. Without a question nothing is asked.
 */
export function useRetriedAnswer<Value>(question: string | undefined, ask: () => Promise<Value>) {
  const [state, setState] = useState<State<Value>>({});
  const [attempt, askAgain] = useReducer((tries: number) => tries + 1, 0);
  const latest = useLatest(ask);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (question === undefined) return undefined;
    let isCurrent = true;
    setState({});
    latest
      .current()
      .then((value) => isCurrent && setState({ question, value }))
      .catch((error) => isCurrent && setState({ question, error: reasonOf(error, 'common:genericError') }));
    return () => {
      isCurrent = false;
    };
  }, [question, attempt, latest]);

  const isAnswered = question !== undefined && state.question === question;
  return {
    value: isAnswered ? state.value : undefined,
    error: isAnswered ? (state.error ?? '') : '',
    isLoading: question !== undefined && !isAnswered,
    /** Without a connection a known answer stays. */
    retry(): void {
      if (!isOffline() || state.value === undefined) askAgain();
    },
  };
}

export type Answer<Value> = ReturnType<typeof useRetriedAnswer<Value>>;
