import { acceptedFields } from './acceptedFields';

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
