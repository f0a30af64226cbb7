import type { useRefineScreen } from '../../hooks/useRefineScreen';

/** What a screen of all filters hands to the part of it that shows them. */
export interface RefineBodyProps {
  refine: ReturnType<typeof useRefineScreen>;
}
