import { useMemo, useRef, useState } from 'react';

/**
 * One thing at a time: whatever puts something into a basket or takes it to a checkout begins here, and is refused
 * while another one is still under way.
 */
export function useInteraction() {
  const isRunning = useRef(false);
  const [isLoading, setLoading] = useState(false);
  const steps = useMemo(
    () => ({
      /** False while something else is under way. */
      begin(): boolean {
        if (isRunning.current) return false;
        isRunning.current = true;
        setLoading(true);
        return true;
      },
      end(): void {
        isRunning.current = false;
        setLoading(false);
      },
    }),
    [],
  );
  return { ...steps, isLoading };
}

export type Interaction = ReturnType<typeof useInteraction>;
