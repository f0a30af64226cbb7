import { ConfigHelper } from '@/config/ConfigHelper';
import { WaitingRoom } from '@/platform/WaitingRoom';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** Milliseconds after which an empty waiting room counts as failed. */
const TIMEOUT_MS = 10_000;

/** The current visit to the waiting room, which all callers share. */
let visit: Promise<void> | undefined;

const isGuarded = (target: string): boolean =>
  ConfigHelper.shouldShowQueueItVirtualWaitingRoom() &&
  // An empty entry is contained in every address.
  ConfigHelper.getQueuePages().some((page) => page !== '' && target.includes(page));

const visitRoom = (): Promise<void> =>
  new Promise((admit) => {
    const timer = setTimeout(admit, TIMEOUT_MS);
    const onOpen = () => {
      clearTimeout(timer);
      Logger.info('User is in the Waiting Room');
    };
    WaitingRoom.run(ConfigHelper.getQueueItConfiguration(), { onOpen, onExit: admit })
      .then(
        ({ State }) => Logger.info(`The waiting room lets the shopper in: ${State}`),
        (error) => Logger.info('queue-it error: ', messageOf(error)),
      )
      .then(() => {
        clearTimeout(timer);
        admit();
      });
  });

/** The waiting room in front of busy pages. */
export const QueueItService = {
  isGuarded,
  /**
   * Resolves once the shopper may open an address, or a page such as "home". That is at once where there is no queue,
   * and also when the waiting room fails or the shopper has left it.
   */
  async tryEnqueue(target: string): Promise<void> {
    if (!isGuarded(target)) return;
    visit ??= visitRoom().finally(() => {
      visit = undefined;
    });
    await visit;
  },
};
