import { unfinishedOrders } from '@/features/cart/services/unfinishedOrders';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { rootSecrets } from '@/storage/rootSecrets';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';

interface Unconfirmed {
  /** The order's number. */
  code: string;
  json: Record<string, unknown>;
  /** Opens the order, also after a sign-in. */
  guestToken?: string;
}

interface Kept extends Unconfirmed {
  country: string;
  keptAt: number;
}

const LIFE = 24 * 3_600_000;
const { read, write } = rootSecrets.unconfirmedOrders;

const countryNow = (): string => LocaleService.current().country;

async function all(): Promise<Kept[]> {
  const orders: Kept[] = JSON.parse((await read()) ?? '[]');
  return orders.filter(({ keptAt }) => Date.now() - keptAt < LIFE);
}

const save = (orders: Kept[]): Promise<void> =>
  write(orders.length > 0 ? JSON.stringify(orders) : '').catch((error) =>
    Logger.warn('Unconfirmed orders could not be stored', messageOf(error)),
  );

const inTurn = changeQueue();

/** Two changes at once would lose one of them. */
const change = (to: (orders: Kept[]) => Kept[]): Promise<Kept[]> =>
  inTurn(async () => {
    const orders = to(await all());
    await save(orders);
    return orders;
  });

/**
 * Guests' orders that wait for their code. It can be entered on the order's page alone, which therefore opens again
 * with each start. They hold names and addresses, so they are kept like secrets.
 */
export const unconfirmedOrders = {
  async keep(order: Unconfirmed): Promise<void> {
    await change((others) => [...others, { ...order, country: countryNow(), keptAt: Date.now() }]);
    // Otherwise the next start would look for the order, and find it without the question for its code.
    await unfinishedOrders.saveList();
  },
  async confirmed(code: string): Promise<void> {
    await change((orders) => orders.filter((order) => order.code !== code));
  },
  /** Opens the page of the first one, and deletes those that are too old. */
  async open(): Promise<void> {
    const orders = await change((held) => held);
    const order = orders.find(({ country }) => country === countryNow());
    if (!order) return;
    StoreProviderService.getStore().dispatch(OrderActions.orderPlaced(order.json));
    NavigationService.navigationToScreen('basketStack', {
      screen: 'orderConfirmation',
      initial: false,
      params: { isAgain: true, guestToken: order.guestToken },
    });
  },
};
