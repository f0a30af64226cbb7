import type { useRefineScreen } from '../useRefineScreen';

/** Props of the part of a filter screen that shows the filters. */
export interface RefineBodyProps {
  refine: ReturnType<typeof useRefineScreen>;
}
