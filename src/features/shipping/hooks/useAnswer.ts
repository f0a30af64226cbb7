import { useCallback, useEffect, useState } from 'react';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

export interface Asked<Answer> {
  /** "idle" while there is nothing to ask. */
  state: 'idle' | 'loading' | 'failed' | 'ready';
  /** Of this question, never of an earlier one. */
  answer?: Answer;
  retry: () => void;
}

/**
 * Asks anew whenever the question has changed. An answer to an earlier question is dropped; a failure blocks nothing
 * and can be tried again.
 *
 *   const { state, answer, retry } = useAnswer(area && `${cart}/${area}`, () => load(area));
 */
export function useAnswer<Answer>(question: string, ask: () => Promise<Answer>): Asked<Answer> {
  const [held, setHeld] = useState<{ key: string; answer?: Answer; hasFailed?: boolean }>();
  const [tries, setTries] = useState(0);
  const key = question && `${question}#${tries}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the question says all that the call goes by
  useEffect(() => {
    if (!key) return undefined;
    let isCurrent = true;
    ask().then(
      (answer) => isCurrent && setHeld({ key, answer }),
      (error) => {
        Logger.info('A question of the checkout failed', messageOf(error));
        if (isCurrent) setHeld({ key, hasFailed: true });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);
  const retry = useCallback(() => setTries((before) => before + 1), []);

  if (!key) return { state: 'idle', retry };
  if (held?.key !== key) return { state: 'loading', retry };
  return { state: held.hasFailed ? 'failed' : 'ready', answer: held.answer, retry };
}
