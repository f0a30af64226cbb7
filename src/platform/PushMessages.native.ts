import { onOutsideEvent } from './outsideEvents';
import type { OpenedPush } from './PushMessagesTypes';

export type { OpenedPush } from './PushMessagesTypes';

/** The messages that the phone shows for the app. */
export const PushMessages = {
  onOpened: (take: (push: OpenedPush) => void): (() => void) => onOutsideEvent('pushOpened', take),
  /** With the address behind the button that was pressed in a message over the app itself. */
  onPressedInApp: (take: (url: string) => void): (() => void) =>
    onOutsideEvent<{ url?: string }>('inAppMessagePressed', ({ url = '' }) => take(url)),
};
