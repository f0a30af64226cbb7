import { useState } from 'react';

/** Busy from the press until the promise of `begin` settles. */
export function useBusyPress(begin: () => unknown) {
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
