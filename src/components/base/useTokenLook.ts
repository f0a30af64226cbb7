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
 * Tells whether a control uses the design tokens: as its screen says, else once they are rolled out to the shopper,
 * and always in Tillo's new design. Hybris has only the classic design.
 */
export function useTokenLook(isAsked?: boolean): boolean {
  const isTillo = useTilloLook();
  const isOn = useSelector(isRolledOut);
  return isTillo || (isAsked === undefined ? isOn : isAsked && !isHybris);
}
