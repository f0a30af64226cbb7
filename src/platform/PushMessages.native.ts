import { DeviceEventEmitter } from 'react-native';
import type { OpenedPush } from './PushMessagesTypes';

export type { OpenedPush } from './PushMessagesTypes';

/** The messages that the phone shows for the app. */
export const PushMessages = {
  onOpened(take: (push: OpenedPush) => void): () => void {
    const events = DeviceEventEmitter.addListener('pushOpened', take);
    return () => events.remove();
  },
  /** With the address behind the button that was pressed in a message over the app itself. */
  onPressedInApp(take: (url: string) => void): () => void {
    const events = DeviceEventEmitter.addListener('inAppMessagePressed', ({ url = '' }) => take(url));
    return () => events.remove();
  },
};
