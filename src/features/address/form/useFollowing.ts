import { useRef, useState } from 'react';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';

/** Fills in fields by itself, as long as nothing newer does. */
type Step = (isCurrent: () => boolean) => Promise<unknown>;

/**
 * Fields that follow others: the area follows the pin, the pin the area. Only the last step counts. When it fails, it
 * is taken again as soon as the connection is back, and before the form is sent.
 */
export function useFollowing() {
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
