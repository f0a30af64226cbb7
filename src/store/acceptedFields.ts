import { mergeDeep } from '@/utils/mergeDeep';
import { acceptedChanges } from './acceptedChanges';

/** `acceptedChanges` for a record that a shopper has only once, like the profile. `kind` names it. */
export function acceptedFields(kind: string) {
  const changes = acceptedChanges(kind);
  const describe = (fields: object) => ({ id: kind, type: 'changed' as const, fields });
  return {
    note: (fields: object): void => changes.note(describe(fields)),
    /** Waits for a request, then notes what it has changed, unless it was another shopper's. */
    noteAfter: <Response>(request: Promise<Response>, fields: object): Promise<Response> =>
      changes.noteAfter(request, () => describe(fields)),
    applyTo<Record extends object>(record: Record): Record {
      const [{ id: _id, ...fields }] = changes.applyTo([{ id: kind }]);
      return mergeDeep(record, fields);
    },
  };
}
