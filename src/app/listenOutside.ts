import { attempt } from '@/features/session/state/attempt';
import { AttributedLinks } from '@/platform/AttributedLinks';
import { IncomingLinks } from '@/platform/IncomingLinks';
import { PushMessages } from '@/platform/PushMessages';
import { changeQueue } from '@/utils/changeQueue';

/** One after another, because the newer link must open last. */
const queueLink = changeQueue();

/** A link from outside opens at once, or waits for the home page. */
const openIncomingLink = (url: string): Promise<unknown> =>
  queueLink(() =>
    attempt('Opening a link from outside', async () => {
      const { openFromOutside } = await import('@/navigation/incomingLinks');
      openFromOutside(url);
    }),
  );

/** Handles events from outside while the app runs: links, also from advertisements, and pressed messages. */
export function listenOutside(): () => void {
  const subscriptions = [
    IncomingLinks.subscribe(openIncomingLink),
    AttributedLinks.subscribe((link) =>
      attempt('Opening an advertised link', async () => {
        const { openAttributedLink } = await import('@/features/analytics/services/attributedLink');
        await openAttributedLink(link);
      }),
    ),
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
