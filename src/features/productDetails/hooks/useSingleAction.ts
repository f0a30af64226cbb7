import { useBusyPress } from '@/components/button/useBusyPress';

/**
 * Runs one action at a time. Everything that adds to a basket or starts a checkout goes through here; presses
 * meanwhile are ignored.
 */
export function useSingleAction() {
  const { isBusy, onPress } = useBusyPress((step: () => Promise<void>) => step());
  return { run: onPress, isLoading: isBusy };
}

export type SingleAction = ReturnType<typeof useSingleAction>;
