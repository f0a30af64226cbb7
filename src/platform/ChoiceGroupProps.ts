import type { ViewProps } from 'react-native';

export interface ChoiceGroupProps extends ViewProps {
  /** Whoever goes to a choice by an arrow key has made it. Without it they press it as well. */
  isChosenByArrows?: boolean;
}
