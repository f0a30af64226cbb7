import { Logger } from '@/utils/Logger';

/** A link from outside opens at once, or waits for the home page. */
export async function openIncomingLink(url: string): Promise<void> {
  try {
    const { DeeplinkHandler } = await import('@/navigation/DeeplinkHandler');
    DeeplinkHandler.getInstance().handleDeeplinkURL(url);
  } catch (error) {
    Logger.warn('A link from outside could not be opened', error);
  }
}
