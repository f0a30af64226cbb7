import { useSelector } from 'react-redux';
import { useTilloDesign, useTokenDesign } from '@/components/base/useTokenDesign';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

export interface CardDesign {
  picture: { width: number; height: number };
  /** Quantities go up and down in steps, and are not chosen from a list. */
  isStepped: boolean;
  /** The quantity of a bundle can be changed. */
  isBundleCounted: boolean;
  /** Colour and size have no labels. */
  isTerse: boolean;
}

const DESIGNS = {
  classic: { picture: { width: 92, height: 122 }, isStepped: false, isBundleCounted: false, isTerse: false },
  tokens: { picture: { width: 64, height: 86 }, isStepped: false, isBundleCounted: true, isTerse: true },
  enhanced: { picture: { width: 99, height: 99 }, isStepped: true, isBundleCounted: false, isTerse: false },
} satisfies Record<string, CardDesign>;

/** Tillo's new design uses the enhanced card. The new design of all other brands has its own. */
export function useCardDesign(): CardDesign {
  const isTillo = useTilloDesign();
  const isOfTokens = useTokenDesign();
  const isEnhanced = useSelector(ExperimentSelector.isBasketCardEnhanced);
  if (isTillo) return DESIGNS.enhanced;
  if (isOfTokens) return DESIGNS.tokens;
  return isEnhanced ? DESIGNS.enhanced : DESIGNS.classic;
}
