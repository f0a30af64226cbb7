import { useEffect, useState } from 'react';
import { onReconnect } from './onReconnect';

/** Loads a failed picture again once the connection is back: with a new `attempt` as its key. */
export function usePictureRetry(address: string | undefined) {
  const [failed, setFailed] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const hasFailed = failed !== undefined && failed === address;
  useEffect(() => {
    if (!hasFailed) return undefined;
    return onReconnect(() => {
      setFailed(undefined);
      setAttempt((last) => last + 1);
    });
  }, [hasFailed]);
  return { hasFailed, attempt, noteFailure: () => setFailed(address) };
}
