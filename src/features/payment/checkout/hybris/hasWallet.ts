import type { RootState } from '@/app/store/createStore';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { UserSelector } from '@/features/session/state/UserSelector';

/** Tells whether the shopper has a wallet; undefined until it is known. */
export const hasWallet = (state: RootState): boolean | undefined =>
  OvantiPaySelector.getOvantiPayBalance(state)?.isOvantiPay ??
  UserSelector.getUserProfile(state)?.overview?.isOvantiPay;
