import type { RootState } from '@/app/store/createStore';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { UserSelector } from '@/features/session/state/UserSelector';

/** Whether the shopper has opened a wallet; undefined as long as nobody has said so. */
export const hasWallet = (state: RootState): boolean | undefined =>
  OvantiPaySelector.getOvantiPayBalance(state)?.isOvantiPay ??
  UserSelector.getUserProfile(state)?.overview?.isOvantiPay;
