import { ConfigHelper } from '@/config/ConfigHelper';
import { WaitingRoom } from '@/platform/WaitingRoom';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** How long a shopper looks at nothing before the room has to say something, in milliseconds. */
const PATIENCE = 10_000;

/** The visit under way: whoever asks meanwhile is let in with it. */
let visit: Promise<void> | undefined;

const isGuarded = (target: string): boolean =>
  ConfigHelper.shouldShowQueueItVirtualWaitingRoom() &&
  // An empty entry is contained in every address.
  ConfigHelper.getQueuePages().some((page) => page !== '' && target.includes(page));

const visitRoom = (): Promise<void> =>
  new Promise((admit) => {
    const impatience = setTimeout(admit, PATIENCE);
    const onOpen = () => {
      clearTimeout(impatience);
      Logger.info('User is in the Waiting Room');
    };
    WaitingRoom.run(ConfigHelper.getQueueItConfiguration(), { onOpen, onExit: admit })
      .then(
        ({ State }) => Logger.info(`The waiting room lets the shopper in: ${State}`),
        (error) => Logger.info('queue-it error: ', messageOf(error)),
      )
      .then(() => {
        clearTimeout(impatience);
        admit();
      });
  });

/** Busy pages open one shopper after another. */
export const QueueItService = {
  isGuarded,
  /**
   * Resolves once the shopper may go on to an address, or to a page such as "home": at once where nobody waits, and
   * also when the room is out of order or the shopper has left it.
   */
  async tryEnqueue(target: string): Promise<void> {
    if (!isGuarded(target)) return;
    visit ??= visitRoom().finally(() => {
      visit = undefined;
    });
    await visit;
  },
};
