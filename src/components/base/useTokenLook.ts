import { useSelector } from 'react-redux';
import { isHybris } from '@/root';

interface Rollout {
  isTokenizedUIRevampEnabled?: boolean;
  isTilloRevampEnabled?: boolean;
}

const rolloutOf = (state: unknown): Rollout => (state as { recommendations?: Rollout }).recommendations ?? {};

export const isTilloRevamp = (state: unknown): boolean => Boolean(rolloutOf(state).isTilloRevampEnabled);

const isRolledOut = (state: unknown): boolean =>
  isTilloRevamp(state) || Boolean(rolloutOf(state).isTokenizedUIRevampEnabled);

/**
 * Whether a control draws the look made of design tokens: where its screen asks for it, and everywhere in
 * Tillo's new design. One root has only the classic look.
 */
export function useTokenLook(isAsked = false): boolean {
  const isTillo = useSelector(isTilloRevamp);
  return !isHybris && (isAsked || isTillo);
}

/** The same for controls that follow the rollout by themselves. */
export function useRolledOutLook(): boolean {
  const isOn = useSelector(isRolledOut);
  return !isHybris && isOn;
}
