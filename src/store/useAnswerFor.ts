import { useEffect, useState } from 'react';
import { isMissing } from '@/api/isMissing';
import { isOffline } from '@/api/isOffline';
import { useLatest } from '@/components/base/useLatest';
import { onReconnect } from '@/platform/onReconnect';
import { Logger } from '@/utils/Logger';
import { messageOf } from './request';

/** Milliseconds until the first retry. Each further one waits twice as long. */
const FIRST_PAUSE_MS = 10_000;

/**
 * Data for a part of a page, by its subject, such as an article. Undefined until the answer for this subject arrives.
 * When it fails, the part is left out or gets `fallback`, until connection or service are back.
 */
export function useAnswerFor<Answer>(
  name: string,
  subject: string,
  request: (subject: string) => Promise<Answer>,
  fallback?: Answer,
): Answer | undefined {
  const latest = useLatest({ request, fallback });
  const [latestAnswer, setLatestAnswer] = useState<{ subject: string; answer: Answer }>();
  useEffect(() => {
    if (!subject) return;
    let isCurrent = true;
    let stopWaiting: (() => void) | undefined;
    const keepAnswer = (answer: Answer) => isCurrent && setLatestAnswer({ subject, answer });
    const load = (wait = FIRST_PAUSE_MS) => {
      stopWaiting?.();
      latest.current.request(subject).then(keepAnswer, (error) => {
        Logger.info(`${name}: loading failed`, messageOf(error));
        if (!isCurrent) return;
        if (latest.current.fallback !== undefined) keepAnswer(latest.current.fallback);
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
  return latestAnswer?.subject === subject ? latestAnswer.answer : undefined;
}
