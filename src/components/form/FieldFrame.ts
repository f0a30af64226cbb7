import { createContext, type RefObject } from 'react';

interface FieldFrame {
  label?: string;
  /** The label stands above the control, which then need not draw it. */
  isLabelled: boolean;
  /** What a press on that label leads to. */
  focus: RefObject<(() => void) | null>;
}

/** What `FormField` tells the control inside it. */
export const FieldFrameContext = createContext<FieldFrame | undefined>(undefined);
