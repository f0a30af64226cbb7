import { askSandbox } from './browser/askSandbox';
import { Device } from './Device';

/** Passes for the phone's wallet. The sandbox panel decides what the shopper does with one. */
export const WalletPass = {
  isOffered: (): boolean => Device.os === 'ios',
  /** Resolves with true when the shopper has added the pass. Rejects when it can't be shown. */
  async add(url: string): Promise<boolean> {
    const answer = await askSandbox('walletPass');
    if (!url || answer === 'cannot be shown') throw new Error('The pass cannot be shown');
    return answer !== 'is not taken';
  },
};
