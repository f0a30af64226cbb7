import { AttributedLinks } from '@/platform/AttributedLinks';
import { IncomingLinks } from '@/platform/IncomingLinks';
import { PushMessages } from '@/platform/PushMessages';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';

/** One after another, because the newer link must open last. */
const queueLink = changeQueue();

/** A link from outside opens at once, or waits for the home page. */
const openIncomingLink = (url: string): Promise<void> =>
  queueLink(async () => {
    try {
      const { openFromOutside } = await import('@/navigation/incomingLinks');
      openFromOutside(url);
    } catch (error) {
      Logger.warn('A link from outside could not be opened', error);
    }
  });

/** Handles events from outside while the app runs: links, also from advertisements, and pressed messages. */
export function listenOutside(): () => void {
  const subscriptions = [
    IncomingLinks.subscribe(openIncomingLink),
    AttributedLinks.subscribe(async (link) => {
      try {
        const { openAttributedLink } = await import('@/features/analytics/services/attributedLink');
        await openAttributedLink(link);
      } catch (error) {
        Logger.warn('An advertised link could not be opened', error);
      }
    }),
    PushMessages.onOpened(async (push) => {
      const { reportPushPress } = await import('@/features/inbox/services/reportPushPress');
      reportPushPress(push);
    }),
    PushMessages.onPressedInApp(async (url) => {
      if (!url) return;
      const { pressedInApp } = await import('@/features/inbox/services/reportPushPress');
      pressedInApp(url);
    }),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
