import { useSelector } from 'react-redux';
import { isHybris } from '@/root';

interface Rollout {
  isTokenizedUIRevampEnabled?: boolean;
  isTilloRevampEnabled?: boolean;
}

const rolloutOf = (state: unknown): Rollout =>
  (state as { recommendations?: Rollout } | undefined)?.recommendations ?? {};

export const isTilloRevamp = (state: unknown): boolean =>
  !isHybris && Boolean(rolloutOf(state).isTilloRevampEnabled);

const isRolledOut = (state: unknown): boolean =>
  !isHybris && Boolean(rolloutOf(state).isTokenizedUIRevampEnabled);

/** Tillo's new design, which has shapes of its own here and there. */
export const useTilloLook = (): boolean => useSelector(isTilloRevamp);

/**
 * Whether a control draws the look made of design tokens: where its screen says so, else once that is rolled out
 * to the shopper, and everywhere in Tillo's new design. One root has only the classic look.
 */
export function useTokenLook(isAsked?: boolean): boolean {
  const isTillo = useTilloLook();
  const isOn = useSelector(isRolledOut);
  return isTillo || (isAsked === undefined ? isOn : isAsked && !isHybris);
}
