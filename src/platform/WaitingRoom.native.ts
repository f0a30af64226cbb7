import { NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';
import type { EnqueueResult, WaitingRoomEvent, WaitingRoomListeners } from './WaitingRoomTypes';

/** The queue in front of a busy shop. */
export const WaitingRoom = {
  async run(event: WaitingRoomEvent, { onOpen, onExit }: WaitingRoomListeners): Promise<EnqueueResult> {
    const host = hostModule('QueueIt');
    if (!host) throw new Error('The host has no waiting room');
    const events = new NativeEventEmitter(host);
    const listeners = [
      events.addListener('openingQueueView', onOpen),
      events.addListener('userExited', onExit),
    ];
    try {
      return await host.run(event.clientId, event.eventOrAlias, event.layoutName, event.language);
    } finally {
      for (const listener of listeners) listener.remove();
    }
  },
};
