import { readModel } from '@/models/model';
import { PendingCashback } from '../models/OvantiPayBalance';
import { WalletService } from './WalletService';

export const loadPendingCashback = async (): Promise<PendingCashback> =>
  readModel(PendingCashback, await WalletService.pendingCashback());
