import { type Arrivals, arrive, onArrival } from './browser/arrivals';
import { showPushCard } from './browser/pushCard';
import { pushSubscription } from './browser/pushSubscription';
import type { OpenedPush } from './PushMessagesTypes';

export type { OpenedPush } from './PushMessagesTypes';

function show({ title, text }: Arrivals['push'], onPress: () => void): void {
  if (globalThis.Notification?.permission !== 'granted') {
    showPushCard(title, text, onPress);
    return;
  }
  const notification = new Notification(title, { body: text });
  notification.onclick = () => {
    window.focus();
    notification.close();
    onPress();
  };
}

/** The browser's own notifications; where they are not allowed, a card over the page. */
export const PushMessages = {
  onOpened: (take: (push: OpenedPush) => void): (() => void) =>
    onArrival('push', (push) => {
      if (!pushSubscription.isOn()) return;
      show(push, () => {
        take({ url: push.url, campaign: push.campaign });
        if (push.url) arrive('link', { url: push.url });
      });
    }),
};
