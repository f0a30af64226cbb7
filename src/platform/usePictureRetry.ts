import { useEffect, useState } from 'react';
import { onReconnect } from './onReconnect';

/** Loads a failed picture again once the connection is back: with a new `attempt` as its key. */
export function usePictureRetry(address: string | undefined) {
  const [failedAddress, setFailedAddress] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const hasFailed = failedAddress !== undefined && failedAddress === address;
  useEffect(() => {
    if (!hasFailed) return undefined;
    return onReconnect(() => {
      setFailedAddress(undefined);
      setAttempt((last) => last + 1);
    });
  }, [hasFailed]);
  return { hasFailed, attempt, noteFailure: () => setFailedAddress(address) };
}
