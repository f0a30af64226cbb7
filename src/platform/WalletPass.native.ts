import { hostModule } from './hostModule';

interface Host {
  showAddPassControllerFromURL(url: string): Promise<boolean>;
}

/** Passes for the phone's wallet: loyalty cards, vouchers. */
export const WalletPass = {
  isOffered: (): boolean => hostModule<Host>('AppleWallet') !== undefined,
  /** Whether the shopper has taken the pass. Fails when it cannot be shown. */
  async add(url: string): Promise<boolean> {
    const host = hostModule<Host>('AppleWallet');
    if (!host) throw new Error('The host has no wallet');
    return host.showAddPassControllerFromURL(url);
  },
};
