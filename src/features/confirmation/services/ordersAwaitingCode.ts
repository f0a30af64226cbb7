import { OrderActions } from '@/features/orders/state/OrderActions';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { rootSecrets } from '@/storage/rootSecrets';
import { dispatch } from '@/store/dispatch';
import { changeQueue } from '@/utils/changeQueue';
import { parseJson } from '@/utils/parseJson';

export interface UnconfirmedOrder {
  /** The order's number. */
  code: string;
  cartId?: string;
  json: Record<string, unknown>;
  /** Opens the order, also after a sign-in. */
  guestToken?: string;
}

interface StoredOrder extends UnconfirmedOrder {
  country: string;
  keptAt: number;
}

const MAX_AGE_MS = 24 * 3_600_000;
const { read, write } = rootSecrets.ordersAwaitingCode;

const currentCountry = (): string => LocaleService.current().country;

const inTurn = changeQueue();

/** Two changes at once would lose one of them. */
const updateOrders = (update: (orders: StoredOrder[]) => StoredOrder[]): Promise<StoredOrder[]> =>
  inTurn(async () => {
    const storedText = (await read()) ?? '';
    const storedOrders = (parseJson(storedText) ?? []) as StoredOrder[];
    const orders = update(storedOrders.filter(({ keptAt }) => Date.now() - keptAt < MAX_AGE_MS));
    const text = orders.length > 0 ? JSON.stringify(orders) : '';
    // A list that the phone can't read reads as empty. It must not be replaced by that.
    if (text !== storedText) await write(text);
    return orders;
  });

/**
 * Guests' orders that wait for their code. It can be entered on the order's page alone, to which `OrderCodeReminder`
 * leads back. They hold names and addresses, so they are kept like secrets.
 */
export const ordersAwaitingCode = {
  async add(order: UnconfirmedOrder): Promise<void> {
    await updateOrders((others) => [...others, { ...order, country: currentCountry(), keptAt: Date.now() }]);
  },
  async remove(code: string): Promise<void> {
    await updateOrders((orders) => orders.filter((order) => order.code !== code));
  },
  /** The first one of this country. Deletes those that are too old. */
  async findFirst(): Promise<UnconfirmedOrder | undefined> {
    const orders = await updateOrders((orders) => orders);
    return orders.find(({ country }) => country === currentCountry());
  },
  openPage({ json, cartId, guestToken }: UnconfirmedOrder): void {
    dispatch(OrderActions.orderPlaced(json));
    NavigationService.navigationToScreen('basketStack', {
      screen: 'orderConfirmation',
      initial: false,
      params: { cartId, isAgain: true, guestToken },
    });
  },
};
