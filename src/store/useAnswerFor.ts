import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { Logger } from '@/utils/Logger';
import { messageOf } from './request';

/**
 * Data for a part of a page, by its subject, such as an article. Undefined until the answer for this subject arrives,
 * and when it fails: the part is left out then.
 */
export function useAnswerFor<Answer>(
  name: string,
  subject: string,
  ask: (subject: string) => Promise<Answer>,
): Answer | undefined {
  const latest = useLatest(ask);
  const [known, setKnown] = useState<{ subject: string; answer: Answer }>();
  useEffect(() => {
    if (!subject) return;
    let isCurrent = true;
    latest.current(subject).then(
      (answer) => isCurrent && setKnown({ subject, answer }),
      (error) => Logger.info(`${name} did not come`, messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [name, subject, latest]);
  return known?.subject === subject ? known.answer : undefined;
}
