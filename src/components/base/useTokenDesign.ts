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
export const useTilloDesign = (): boolean => useSelector(isTilloRevamp);

/**
 * Whether controls have the design made of tokens: once that is rolled out to the shopper, and in Tillo's
 * new design. The Hybris root has only the classic design.
 */
export const hasTokenDesign = (state: unknown): boolean =>
  !isHybris && (isTilloRevamp(state) || Boolean(rolloutOf(state).isTokenizedUIRevampEnabled));
export const useTokenDesign = (): boolean => useSelector(hasTokenDesign);
