import type { OpenLine } from './openLines';

/** "Something else", in the back end's spelling. It requires a note. */
export const REASON_NOT_LISTED = 'ResonNotListed';
export const LONGEST_NOTE = 200;

export interface Choice {
  quantity: number;
  /** Code of the reason; empty until one is chosen. */
  reason: string;
  note: string;
}

/** Ticked lines by key. Unticking removes their reason and quantity. */
export type Selection = Readonly<Partial<Record<string, Choice>>>;

/** A line in a request. */
export interface ChosenLine extends OpenLine, Choice {}

/** The number of its pieces by line, with this id for a line of its own. The parts of a bundle are lines, too. */
export const countPieces = ({ quantity, entry }: ChosenLine, id: string): [line: string, count: number][] =>
  entry.hasEntries ? entry.entries.map((part) => [`${part.entryNumber}`, part.quantity]) : [[id, quantity]];

type ChoiceFault = 'Picker' | 'ReasonNote';

const createChoice = ({ maxQuantity }: OpenLine): Choice => ({ quantity: maxQuantity, reason: '', note: '' });

export const returnSelection = {
  none: {} as Selection,

  toggle(selection: Selection, line: OpenLine): Selection {
    const { [line.key]: choice, ...others } = selection;
    return choice ? others : { ...others, [line.key]: createChoice(line) };
  },

  /** Begins anew, because all lines share one reason then. */
  selectAll: (lines: readonly OpenLine[]): Selection =>
    Object.fromEntries(lines.map((line) => [line.key, createChoice(line)])),

  change: (selection: Selection, key: string, part: Partial<Choice>): Selection => {
    const choice = selection[key];
    return choice ? { ...selection, [key]: { ...choice, ...part } } : selection;
  },

  changeAll: (selection: Selection, part: Partial<Choice>): Selection =>
    Object.fromEntries(Object.entries(selection).map(([key, choice]) => [key, { ...choice!, ...part }])),

  /** Chosen lines that are still open: the order may have changed since they were ticked. */
  listChosen: (selection: Selection, lines: readonly OpenLine[]): ChosenLine[] =>
    lines.flatMap((line) => {
      const choice = selection[line.key];
      if (!choice) return [];
      const quantity = Math.min(choice.quantity, line.maxQuantity);
      return [{ ...line, ...choice, note: choice.note.trim(), quantity }];
    }),

  faultOf({ reason, note }: Choice): ChoiceFault | undefined {
    if (!reason) return 'Picker';
    return reason === REASON_NOT_LISTED && !note.trim() ? 'ReasonNote' : undefined;
  },
};
