import { openPageOverPhone } from './browser/pageOverPhone';
import type { EnqueueResult, WaitingRoomEvent, WaitingRoomListeners } from './WaitingRoomTypes';

type News = { queue: 'opened' | 'exited' } | { queue: 'done'; state: string; token?: string };

/** The queue in front of a busy shop. Its page is seen only when there is a queue. */
export const WaitingRoom = {
  run: (event: WaitingRoomEvent, { onOpen, onExit }: WaitingRoomListeners): Promise<EnqueueResult> =>
    new Promise((resolve) => {
      const end = (result: EnqueueResult) => {
        page.close();
        resolve(result);
      };
      const leave = () => {
        onExit();
        end({ State: 'Exited' });
      };
      const page = openPageOverPhone<News>({
        path: `waitingRoom?${new URLSearchParams({ ...event })}`,
        title: 'Waiting room',
        hear(news) {
          if (news.queue === 'done') end({ State: news.state, QueueITToken: news.token });
          else if (news.queue === 'exited') leave();
          else if (news.queue === 'opened') {
            page.show();
            onOpen();
          }
        },
        onLeave: leave,
      });
    }),
};
