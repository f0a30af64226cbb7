import { useState } from 'react';
import { singleFlight } from '@/utils/singleFlight';

/**
 * Runs one action at a time. Everything that adds to a basket or starts a checkout goes through here; presses
 * meanwhile are ignored.
 */
export function useSingleAction() {
  const [isLoading, setLoading] = useState(false);
  const [run] = useState(() =>
    singleFlight(async (step: () => Promise<void>) => {
      setLoading(true);
      try {
        await step();
      } finally {
        setLoading(false);
      }
    }),
  );
  return { run, isLoading };
}

export type SingleAction = ReturnType<typeof useSingleAction>;
