import { mergeDeep } from '@/utils/mergeDeep';
import { acceptedChanges } from './acceptedChanges';

/** `acceptedChanges` for a record that a shopper has only once, like the profile. `kind` names it. */
export function acceptedFields(kind: string) {
  const changes = acceptedChanges(kind);
  // The copy lacks fields without a value, which would take back an earlier change.
  const describe = (fields?: object) =>
    fields && { id: kind, type: 'changed' as const, fields: mergeDeep(fields) };
  return {
    note: (fields: object): void => changes.note(describe(fields)),
    /** Waits for a request, then notes what it has changed, unless it was another shopper's. */
    noteAfter: <Response>(
      request: Promise<Response>,
      readFields: (response: Response) => object | undefined,
    ): Promise<Response> => changes.noteAfter(request, (response) => describe(readFields(response))),
    /** From now on, what is read counts again. */
    forget: (): void => changes.note({ id: kind, type: 'removed' }),
    applyTo<Record extends object>(record: Record): Record {
      const [change] = changes.applyTo([{ id: kind }]);
      if (!change) return record;
      const { id: _id, ...fields } = change;
      return mergeDeep(record, fields);
    },
  };
}

/** `acceptedChanges` for the one entry of a list that is the default. `field` marks it. */
export function acceptedDefault(kind: string, field: string) {
  const choice = acceptedFields(`default of ${kind}`);
  return {
    note: (chosenId: string): void => choice.note({ chosenId }),
    applyTo<Entry extends { id: string }>(entries: Entry[]): Entry[] {
      const { chosenId } = choice.applyTo({ chosenId: '' });
      if (!entries.some(({ id }) => id === chosenId)) return entries;
      return entries.map((entry) => ({ ...entry, [field]: entry.id === chosenId }));
    },
  };
}
