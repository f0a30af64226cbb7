import { useState } from 'react';
import type { TextKey } from '@/i18n/TextKey';

export interface Question {
  /** What the press was missing. */
  about: 'size' | 'city';
  /** What it does, as its button says. */
  action: TextKey;
  again: () => void;
}

/** Asks for what a press was missing. The answer makes the same press again, with all its checks. */
export function useQuestion() {
  const [question, setQuestion] = useState<Question>();
  const [isOpen, setOpen] = useState(false);
  return {
    question,
    isOpen,
    setOpen,
    ask(next: Question): void {
      setQuestion(next);
      setOpen(true);
    },
  };
}

export type QuestionState = ReturnType<typeof useQuestion>;
export type Ask = QuestionState['ask'];
