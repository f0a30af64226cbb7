import { onOutsideEvent } from './outsideEvents';
import type { OpenedPush } from './PushMessagesTypes';

/** The messages that the phone shows for the app. */
export const PushMessages = {
  onOpened: (take: (push: OpenedPush) => void): (() => void) => onOutsideEvent('pushOpened', take),
  /** Hands over the address behind a pressed button of an in-app message. */
  onPressedInApp: (take: (url: string) => void): (() => void) =>
    onOutsideEvent<{ url?: string }>('inAppMessagePressed', ({ url = '' }) => take(url)),
};
