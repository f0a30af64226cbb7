import { ConfigHelper } from '@/config/ConfigHelper';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';

/** How long a back end's list may lag behind the changes that it has accepted. */
const LAG_MS = 30_000;

/** Added and deleted addresses, for the loaded lists that don't show them yet. */
export const addressChanges = {
  /** An id alone is that of a deleted one. */
  note(change: Address | { id: string }): void {
    const address = change instanceof Address ? writeModel(change) : undefined;
    const country = ConfigHelper.getCountryCode();
    dispatch(UserActions.noteAddressChange({ id: change.id, address, country, at: Date.now() }));
  },
  applyTo(addresses: Address[]): Address[] {
    const changes = UserSelector.getAddressChanges(getState()).filter(
      ({ country, at }) => country === ConfigHelper.getCountryCode() && Date.now() - at < LAG_MS,
    );
    const isIn = (list: readonly { id: string }[], id: string) => list.some((one) => one.id === id);
    const added = changes.filter(({ id, address }) => address && !isIn(addresses, id));
    const deleted = changes.filter(({ address }) => !address);
    return [
      ...addresses.filter(({ id }) => !isIn(deleted, id)),
      ...added.map(({ address }) => readModel(Address, address)),
    ];
  },
};
