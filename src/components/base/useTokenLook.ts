import { useSelector } from 'react-redux';
import { isHybris } from '@/root';

interface Rollout {
  isTokenizedUIRevampEnabled?: boolean;
  isTilloRevampEnabled?: boolean;
}

const rolloutOf = (state: unknown): Rollout =>
  (state as { recommendations?: Rollout } | undefined)?.recommendations ?? {};

const isTilloRevamp = (state: unknown): boolean =>
  !isHybris && Boolean(rolloutOf(state).isTilloRevampEnabled);

/** True in Tillo's new design, where some controls have other shapes. */
export const useTilloLook = (): boolean => useSelector(isTilloRevamp);

/**
 * Whether controls draw the look made of design tokens: once that is rolled out to the shopper, and in Tillo's
 * new design. The Hybris root has only the classic look.
 */
export const hasTokenLook = (state: unknown): boolean =>
  !isHybris && (isTilloRevamp(state) || Boolean(rolloutOf(state).isTokenizedUIRevampEnabled));
export const useTokenLook = (): boolean => useSelector(hasTokenLook);
