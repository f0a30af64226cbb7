import { useState } from 'react';

/** A press that lasts until the promise that it began is settled. */
export function useLastingPress(begin: () => unknown) {
  const [isBusy, setBusy] = useState(false);
  return {
    isBusy,
    async onPress(): Promise<void> {
      setBusy(true);
      try {
        await begin();
      } finally {
        setBusy(false);
      }
    },
  };
}
