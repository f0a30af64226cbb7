import { createAction, createReducer } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { rootSecrets } from '@/storage/rootSecrets';
import { parseJson } from '@/utils/parseJson';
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
  /** By then, what the service answers shows it. */
  until: number;
}

/** How long what a service answers may lag behind the changes that it has accepted. */
const LAG_MS = 30_000;
/** Orders pass through several systems. */
export const LAG_OF_ORDERS_MS = 10 * 60_000;

const changeAccepted = createAction<AcceptedChange>('CHANGE_ACCEPTED');
const changesRestored = createAction<AcceptedChange[]>('ACCEPTED_CHANGES_RESTORED');

const isAwaited = ({ until }: AcceptedChange): boolean => Date.now() < until;

/** Like all data of a shopper, the changes are forgotten when the session ends. */
export const acceptedChangesReducer = createReducer<AcceptedChange[]>([], (builder) => {
  builder.addCase(changeAccepted, (changes, { payload }) => {
    const { kind, id, country, type, fields } = payload;
    // What the service shows by now may be newer than an old change.
    const awaitedChanges = changes.filter(isAwaited);
    const earlier = awaitedChanges.find(
      (change) => change.kind === kind && change.id === id && change.country === country,
    );
    if (!earlier) return [...awaitedChanges, payload];
    // A changed entry that is new stays new.
    const isAddition = type === 'changed' && earlier.type !== 'removed';
    const change = isAddition
      ? { ...payload, type: earlier.type, fields: { ...earlier.fields, ...fields } }
      : payload;
    return awaitedChanges.map((one) => (one === earlier ? change : one));
  });
  builder.addCase(changesRestored, (changes, { payload }) => (changes.length > 0 ? changes : payload));
});

/** They survive a restart: otherwise a shopper might order or return once more. */
const saveChanges = () => rootSecrets.acceptedChanges.write(JSON.stringify(getState().acceptedChanges));

export async function restoreAcceptedChanges(): Promise<void> {
  const changes = parseJson(await rootSecrets.acceptedChanges.read());
  if (Array.isArray(changes)) dispatch(changesRestored(changes));
}

/**
 * What a service has just accepted of this phone. Its lists and records may show that only later, so `applyTo` adds it
 * to what is read meanwhile. `kind` names the list or record.
 */
export function acceptedChanges(kind: string, lagMs = LAG_MS) {
  const note = (change?: Change): void => {
    if (!change) return;
    const country = ConfigHelper.getCountryCode();
    dispatch(changeAccepted({ ...change, kind, country, until: Date.now() + lagMs }));
    saveChanges();
  };
  /** Waits for a request, then notes the change that its response tells, unless it was another shopper's. */
  async function noteAfter<Response>(
    request: Promise<Response>,
    describe: (response: Response) => Change | undefined,
  ): Promise<Response> {
    const hasShopperChanged = rememberShopperNow();
    const response = await request;
    if (!hasShopperChanged()) note(describe(response));
    return response;
  }
  return {
    note,
    noteAfter,
    noteRemovalAfter: <Response>(request: Promise<Response>, id: string): Promise<Response> =>
      noteAfter(request, () => ({ id, type: 'removed' })),
    /** New entries come last. */
    applyTo<Record extends Entry>(records: readonly Record[]): Record[] {
      const changes = getState().acceptedChanges.filter(
        (change) =>
          change.kind === kind && change.country === ConfigHelper.getCountryCode() && isAwaited(change),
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
