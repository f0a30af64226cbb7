import { onOutsideEvent } from './outsideEvents';
import type { OpenedPush } from './PushMessagesTypes';

/** The messages that the phone shows for the app. */
export const PushMessages = {
  /** Phones send null for what a message lacks. */
  onOpened: (take: (push: OpenedPush) => void): (() => void) =>
    onOutsideEvent<{ url?: string | null; campaign?: string | null }>('pushOpened', ({ url, campaign }) =>
      take({ url: url ?? '', campaign: campaign ?? '' }),
    ),
  /** Hands over the address behind a pressed button of an in-app message. */
  onPressedInApp: (take: (url: string) => void): (() => void) =>
    onOutsideEvent<{ url?: string }>('inAppMessagePressed', ({ url = '' }) => take(url)),
};
