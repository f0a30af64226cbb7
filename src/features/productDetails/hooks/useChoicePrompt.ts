import { useState } from 'react';
import type { TextKey } from '@/i18n/TextKey';

export interface MissingChoice {
  /** The missing choice. */
  about: 'size' | 'city';
  /** Title of the button that will finish the press. */
  action: TextKey;
  repeatPress: () => void;
}

interface SheetState {
  missingChoice?: MissingChoice;
  isOpen: boolean;
  /** The shopper pressed the button again without choosing. */
  isInsisting: boolean;
}

/** Asks for a missing choice. The sheet's button repeats the press with all its checks. */
export function useChoicePrompt() {
  const [sheet, setSheet] = useState<SheetState>({ isOpen: false, isInsisting: false });
  return {
    ...sheet,
    setOpen: (isOpen: boolean): void => setSheet((now) => ({ ...now, isOpen, isInsisting: false })),
    ask: (missingChoice: MissingChoice): void =>
      setSheet((now) => ({
        missingChoice,
        isOpen: true,
        isInsisting: now.isOpen && now.missingChoice?.about === missingChoice.about,
      })),
  };
}

export type ChoicePrompt = ReturnType<typeof useChoicePrompt>;
export type Ask = ChoicePrompt['ask'];
