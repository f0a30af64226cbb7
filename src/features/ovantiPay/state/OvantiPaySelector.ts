import { createSelector } from '@reduxjs/toolkit';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { OvantiPayBalance, PendingCashback } from '../models/OvantiPayBalance';
import { initialOvantiPayState, type OvantiPayState, type WalletPlace } from './ovantiPayReducer';

interface State {
  ovantiPay?: OvantiPayState;
}

const sliceOf = ({ ovantiPay = initialOvantiPayState }: State): OvantiPayState => ovantiPay;
const errorOf = (place: WalletPlace) => (state: State) => sliceOf(state).error[place] ?? '';
const held = <M extends object>(place: WalletPlace, type: ModelClass<M>) =>
  createSelector(
    (state: State) => sliceOf(state)[place],
    (json) => (json ? ObjectMapper.deserialize(type, json) : null),
  );

/** The wallet, as far as it has been loaded. */
export const OvantiPaySelector = {
  getOvantiPayBalance: held('ovantiPayBalance', OvantiPayBalance),
  getOvantiPayBalanceError: errorOf('ovantiPayBalance'),
  getOvantiExpiringBalance: held('ovantiPayExpiringBalance', OvantiPayBalance),
  getOvantiExpiringBalanceError: errorOf('ovantiPayExpiringBalance'),
  getOvantiPayPendingCashback: held('ovantiPayPendingCashback', PendingCashback),
  getOvantiPayPendingCashbackError: errorOf('ovantiPayPendingCashback'),
  getOvantiPayBasketPopShown: (state: State) => sliceOf(state).basketPopUpShown,
};
