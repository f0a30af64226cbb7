import type { ViewProps } from 'react-native';

export interface ChoiceGroupProps extends ViewProps {
  /** Arrow keys choose at once. When false, they only move the focus. */
  isChosenByArrows?: boolean;
}
