import { useRef, useState } from 'react';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';

/** Fills in fields, unless a newer step has begun. */
type Step = (isCurrent: () => boolean) => Promise<unknown>;

/**
 * Fills in fields that depend on others: the area on the pin, and the pin on the area. Only the last step counts. If
 * it fails, it is repeated once the phone is online again, and before the form is sent.
 */
export function useDependentFields() {
  const [begin] = useState(latestOnly);
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const failed = useRef<() => unknown>(undefined);
  const again = () => failed.current?.();
  useOnReconnect(again);

  const follow = (step: Step, retry: () => unknown = () => follow(step)): Promise<unknown> => {
    const isCurrent = begin();
    failed.current = undefined;
    last.current = step(isCurrent).catch((error) => {
      Logger.info('Fields could not be filled in', error);
      if (isCurrent()) failed.current = retry;
    });
    return last.current;
  };
  return { follow, untilFilled: () => last.current.then(again) };
}
