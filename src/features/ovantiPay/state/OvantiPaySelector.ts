import { createSelector } from '@reduxjs/toolkit';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { OvantiPayBalance } from '../models/OvantiPayBalance';
import { NO_WALLET } from '../services/WalletServiceTypes';
import { initialOvantiPayState, type OvantiPayState } from './ovantiPayReducer';

type UserState = Parameters<typeof UserSelector.getUserProfile>[0];

interface State extends UserState {
  ovantiPay?: OvantiPayState;
}

const sliceOf = ({ ovantiPay = initialOvantiPayState }: State): OvantiPayState => ovantiPay;

/** The wallet, as far as it has been loaded. */
export const OvantiPaySelector = {
  /** The balance may leave out whether the wallet is open. Then the profile says so. */
  getOvantiPayBalance: createSelector(
    (state: State) => sliceOf(state).balance,
    (state: State) => UserSelector.getUserProfile(state)?.overview?.isOvantiPay,
    (json, isOvantiPay) => (json ? readModel(OvantiPayBalance, { isOvantiPay, ...json }) : null),
  ),
  /** False while it is being loaded, and for shoppers who have none. */
  isBalanceDue: (state: State): boolean => {
    const { balance, loaders, error } = sliceOf(state);
    return !balance && !loaders.balance && !error.balance?.includes(NO_WALLET);
  },
  getOvantiPayBalanceError: (state: State): string => sliceOf(state).error.balance ?? '',
  getOvantiPayBasketPopShown: (state: State) => sliceOf(state).basketPopUpShown,
};
