import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { OvantiPayBalance } from '../models/OvantiPayBalance';
import { initialOvantiPayState, type OvantiPayState } from './ovantiPayReducer';

interface State {
  ovantiPay?: OvantiPayState;
}

const sliceOf = ({ ovantiPay = initialOvantiPayState }: State): OvantiPayState => ovantiPay;

/** The wallet, as far as it has been loaded. */
export const OvantiPaySelector = {
  getOvantiPayBalance: createSelector(
    (state: State) => sliceOf(state).balance,
    (json) => (json ? ObjectMapper.deserialize(OvantiPayBalance, json) : null),
  ),
  getOvantiPayBalanceError: (state: State): string => sliceOf(state).error.balance ?? '',
  getOvantiPayBasketPopShown: (state: State) => sliceOf(state).basketPopUpShown,
};
