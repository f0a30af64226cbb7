import { isHybris } from '@/root';
import { acceptedChanges } from '@/store/acceptedChanges';
import { acceptedDefault } from '@/store/acceptedFields';
import { isRecord } from '@/utils/isRecord';

type Fields = Record<string, unknown> & { id: string };

const KIND = 'saved cards';
const changes = acceptedChanges(KIND);
const defaultCard = acceptedDefault(KIND, isHybris ? 'defaultPayment' : 'defaultForOwner');

/** Saved cards that this phone has deleted or made the default, for lists that don't show it yet. */
export const cardChanges = {
  noteRemovalAfter: changes.noteRemovalAfter,
  noteDefaultAfter: <Answer extends object>(request: Promise<Answer>, id: string): Promise<Answer> =>
    changes.noteAfter(request, (answer) => {
      defaultCard.note(id);
      // The next change has to name the card's new version.
      return { id, type: 'changed', fields: 'version' in answer ? { version: answer.version } : {} };
    }),
  applyTo: (cards: readonly unknown[] = []): Fields[] =>
    defaultCard.applyTo(changes.applyTo(cards.filter(isRecord) as Fields[])),
};
