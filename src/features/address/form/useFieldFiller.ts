import { useRef, useState } from 'react';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

/** Fills in fields, unless a newer step has begun. */
type Step = (isCurrent: () => boolean) => Promise<unknown>;

/**
 * Fills in fields that depend on others: the area on the pin, and the pin on the area. Only the last step counts. If
 * it fails, it is repeated once the phone is online again, and before the form is sent.
 */
export function useFieldFiller() {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const lastStep = useRef<Promise<unknown>>(Promise.resolve());
  const retryFailed = useRef<() => unknown>(undefined);
  const retryLastStep = () => retryFailed.current?.();
  useOnReconnect(retryLastStep);

  const fillFields = (step: Step, retry: () => unknown = () => fillFields(step)): Promise<unknown> => {
    const isCurrent = ignoreEarlier();
    retryFailed.current = undefined;
    lastStep.current = step(isCurrent).catch((error) => {
      Logger.info('Fields could not be filled in', error);
      if (isCurrent()) retryFailed.current = retry;
    });
    return lastStep.current;
  };
  return { fillFields, waitUntilFilled: () => lastStep.current.then(retryLastStep) };
}
