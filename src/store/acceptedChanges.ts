import { createAction, createReducer } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { dispatch } from './dispatch';
import { getState } from './getState';
import { rememberShopperNow } from './shopperNow';

interface Entry {
  id: string;
}

interface Change extends Entry {
  type: 'added' | 'changed' | 'removed';
  /** The new values, by the names that the service's records have. */
  fields?: object;
}

interface AcceptedChange extends Change {
  /** The list or record, such as "addresses". */
  kind: string;
  /** Each country has its own shop. */
  country: string;
  at: number;
}

/** How long what a service answers may lag behind the changes that it has accepted. */
const LAG_MS = 30_000;

const changeAccepted = createAction<AcceptedChange>('CHANGE_ACCEPTED');

/** Like all data of a shopper, the changes are forgotten when the session ends. */
export const acceptedChangesReducer = createReducer<AcceptedChange[]>([], (builder) => {
  builder.addCase(changeAccepted, (changes, { payload }) => {
    const { kind, id, country, type, fields } = payload;
    const earlier = changes.find(
      (change) => change.kind === kind && change.id === id && change.country === country,
    );
    if (!earlier) changes.push(payload);
    // A changed entry that is new stays new.
    else if (type === 'changed' && earlier.type !== 'removed')
      Object.assign(earlier, { fields: { ...earlier.fields, ...fields }, at: payload.at });
    else Object.assign(earlier, payload, { fields });
  });
});

/**
 * What a service has just accepted of this phone. Its lists and records may show that only later, so `applyTo` adds it
 * to what is read meanwhile. `kind` names the list or record.
 */
export function acceptedChanges(kind: string) {
  const note = (change: Change): void => {
    dispatch(changeAccepted({ ...change, kind, country: ConfigHelper.getCountryCode(), at: Date.now() }));
  };
  return {
    note,
    /** Waits for a request, then notes its change, unless it was another shopper's. */
    async noteAfter<Response>(
      request: Promise<Response>,
      describe: (response: Response) => Change,
    ): Promise<Response> {
      const hasShopperChanged = rememberShopperNow();
      const response = await request;
      if (!hasShopperChanged()) note(describe(response));
      return response;
    },
    /** New entries come last. */
    applyTo<Record extends Entry>(records: readonly Record[]): Record[] {
      const changes = getState().acceptedChanges.filter(
        (change) =>
          change.kind === kind &&
          change.country === ConfigHelper.getCountryCode() &&
          Date.now() - change.at < LAG_MS,
      );
      const added = changes.filter(
        ({ id, type }) => type === 'added' && !records.some((one) => one.id === id),
      );
      return [
        ...records.flatMap((record) => {
          const change = changes.find(({ id }) => id === record.id);
          return change?.type === 'removed' ? [] : { ...record, ...change?.fields };
        }),
        ...added.map(({ id, fields }) => ({ id, ...fields }) as Record),
      ];
    },
  };
}
