import { useState } from 'react';
import { singleFlight } from '@/utils/singleFlight';

/**
 * One thing at a time: whatever puts something into a basket or takes it to a checkout runs here, and is left out
 * while another one is still under way.
 */
export function useInteraction() {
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

export type Interaction = ReturnType<typeof useInteraction>;
