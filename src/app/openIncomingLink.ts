import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';

/** One after another, because the newer link must open last. */
const queueLink = changeQueue();

/** A link from outside opens at once, or waits for the home page. */
export const openIncomingLink = (url: string): Promise<void> =>
  queueLink(async () => {
    try {
      const { openFromOutside } = await import('@/navigation/incomingLinks');
      openFromOutside(url);
    } catch (error) {
      Logger.warn('A link from outside could not be opened', error);
    }
  });
