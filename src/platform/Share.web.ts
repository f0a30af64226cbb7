import type { Shared, ShareTarget } from './ShareTypes';

/** The browser's own share sheet; where there is none the address is copied. */
export const Share = {
  async open({ title, url }: ShareTarget): Promise<Shared> {
    const address = new URL(url, window.location.href).href;
    try {
      if (navigator.share) {
        await navigator.share({ title, url: address });
        return 'shared';
      }
      await navigator.clipboard.writeText(address);
      return 'copied';
    } catch (error) {
      return (error as Error).name === 'AbortError' ? 'dismissed' : 'failed';
    }
  },
};
