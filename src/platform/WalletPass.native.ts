import { hostModule } from './hostModule';

/** Passes for the phone's wallet: loyalty cards, vouchers. */
export const WalletPass = {
  isOffered: (): boolean => hostModule('AppleWallet') !== undefined,
  /** Resolves with true when the shopper has added the pass. Rejects when it can't be shown. */
  async add(url: string): Promise<boolean> {
    const host = hostModule('AppleWallet');
    if (!host) throw new Error('The host has no wallet');
    return host.showAddPassControllerFromURL(url);
  },
};
