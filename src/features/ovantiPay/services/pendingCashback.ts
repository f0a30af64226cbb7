import { readModel } from '@/models/model';
import { PendingCashback } from '../models/OvantiPayBalance';
import { WalletGateway } from './WalletGateway';

export const pendingCashback = async (): Promise<PendingCashback> =>
  readModel(PendingCashback, await WalletGateway.pendingCashback());
