import { type Arrivals, arrive, onArrival } from './browser/arrivals';
import { showPushCard } from './browser/pushCard';
import { pushSubscription } from './browser/pushSubscription';
import type { OpenedPush } from './PushMessagesTypes';

function show({ title, text }: Arrivals['push'], onPress: () => void): void {
  const isUnseen = document.visibilityState === 'hidden';
  if (!isUnseen || globalThis.Notification?.permission !== 'granted') {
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

/** Messages appear as a card over the page, or as the browser's own notifications while the page is hidden. */
export const PushMessages = {
  onOpened: (take: (push: OpenedPush) => void): (() => void) =>
    onArrival('push', (push) => {
      if (!pushSubscription.isOn()) return;
      show(push, () => {
        take({ url: push.url, campaign: push.campaign });
        if (push.url) arrive('link', { url: push.url });
      });
    }),
  onPressedInApp: (take: (url: string) => void): (() => void) =>
    onArrival('inApp', ({ title, text, url }) => showPushCard(title, text, () => take(url))),
};
