import { useEffect, useState } from 'react';
import { isMissing } from '@/api/isMissing';
import { isOffline } from '@/api/isOffline';
import { useLatest } from '@/components/base/useLatest';
import { onReconnect } from '@/platform/onReconnect';
import { Logger } from '@/utils/Logger';
import { messageOf } from './request';

/** Milliseconds until the first retry. Each further one waits twice as long. */
const PAUSE = 10_000;

/**
 * Data for a part of a page, by its subject, such as an article. Undefined until the answer for this subject arrives.
 * When it fails, the part is left out or gets `otherwise`, until connection or service are back.
 */
export function useAnswerFor<Answer>(
  name: string,
  subject: string,
  ask: (subject: string) => Promise<Answer>,
  otherwise?: Answer,
): Answer | undefined {
  const latest = useLatest({ ask, otherwise });
  const [known, setKnown] = useState<{ subject: string; answer: Answer }>();
  useEffect(() => {
    if (!subject) return;
    let isCurrent = true;
    let stopWaiting: (() => void) | undefined;
    const keep = (answer: Answer) => isCurrent && setKnown({ subject, answer });
    const load = (wait = PAUSE) => {
      stopWaiting?.();
      latest.current.ask(subject).then(keep, (error) => {
        Logger.info(`${name}: loading failed`, messageOf(error));
        if (!isCurrent) return;
        if (latest.current.otherwise !== undefined) keep(latest.current.otherwise);
        const timer = isMissing(error) ? undefined : setTimeout(() => load(2 * wait), wait);
        const stopListening = onReconnect(() => load(), isOffline());
        stopWaiting = () => {
          clearTimeout(timer);
          stopListening();
        };
      });
    };
    load();
    return () => {
      isCurrent = false;
      stopWaiting?.();
    };
  }, [name, subject, latest]);
  return known?.subject === subject ? known.answer : undefined;
}
