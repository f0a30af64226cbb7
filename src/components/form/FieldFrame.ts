import { createContext, type RefObject } from 'react';

interface FieldFrame {
  label?: string;
  /** True when the label is above the control, which then need not draw it. */
  isLabelled: boolean;
  /** Focuses the control when its label is pressed. */
  focus: RefObject<(() => void) | null>;
}

/** Facts from `FormField` for the control inside it. */
export const FieldFrameContext = createContext<FieldFrame | undefined>(undefined);
