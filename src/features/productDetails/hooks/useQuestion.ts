import { useState } from 'react';
import type { TextKey } from '@/i18n/TextKey';

export interface Question {
  /** The missing choice. */
  about: 'size' | 'city';
  /** Title of the button that will finish the press. */
  action: TextKey;
  repeatPress: () => void;
}

interface SheetState {
  question?: Question;
  isOpen: boolean;
  /** The shopper pressed the button again without choosing. */
  isInsisting: boolean;
}

/** Asks for a missing choice. The sheet's button repeats the press with all its checks. */
export function useQuestion() {
  const [sheet, setSheet] = useState<SheetState>({ isOpen: false, isInsisting: false });
  return {
    ...sheet,
    setOpen: (isOpen: boolean): void => setSheet((now) => ({ ...now, isOpen, isInsisting: false })),
    ask: (question: Question): void =>
      setSheet((now) => ({
        question,
        isOpen: true,
        isInsisting: now.isOpen && now.question?.about === question.about,
      })),
  };
}

export type QuestionState = ReturnType<typeof useQuestion>;
export type Ask = QuestionState['ask'];
