import type { Order } from '@/features/orders/models/Order';
import type { OrderState } from '@/features/orders/models/orderState';
import { partsOf, type StatusGroup } from '@/features/orders/models/statusGroups';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { Logger } from '@/utils/Logger';
import { orderHelp } from './orderHelp';

const WORDS: Record<OrderState, string> = {
  placed: 'Placed',
  processing: 'Processing',
  ready: 'Ready for Collection',
  shipped: 'Shipped',
  delivered: 'Delivered',
  collected: 'Collected',
  returning: 'Return requested',
  changing: 'Cancelled',
  cancelled: 'Cancelled',
  returned: 'Returned',
  failed: 'NDR',
};

/** The back end's word for a state, which selects the help topics. */
export const statusWord = ({ state }: StatusGroup): string => WORDS[state];

/** Loads the help topics, which are public. They stay as they were when the back end doesn't answer. */
export async function loadHelpTopics(status: string): Promise<void> {
  try {
    const topics = await orderHelp.getHelpTopics(status);
    if (topics.length > 0) {
      dispatch(OrderActions.helpTopicsRead({ [status]: topics }));
    }
  } catch (error) {
    Logger.info('Loading the help topics failed', error);
  }
}

/** Preloads the help topics of an order that is being opened, unless only a part of it was sent. */
export function prepareHelp(order: Order): void {
  const parts = partsOf(order);
  const [first] = parts;
  const isPartlySent =
    parts.some(({ state }) => state === 'placed') &&
    parts.some(({ state }) => !['placed', 'returning', 'changing', 'cancelled', 'returned'].includes(state));
  if (!first || isPartlySent) return;
  const loadedTopics = OrderSelector.helpTopics(getState());
  if (!loadedTopics[statusWord(first)]) loadHelpTopics(statusWord(first));
}
