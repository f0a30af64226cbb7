import { ConfigHelper } from '@/config/ConfigHelper';
import { leftBehind } from '@/features/cart/broadleaf/waysOfGoods';
import type { Entries } from '@/features/cart/models/Entries';
import { articlesOf, isVirtual } from '@/features/cart/models/entrySections';
import { setAside } from '@/features/cart/services/setAside';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { Logger } from '@/utils/Logger';
import { readStockOfCart } from '../broadleaf/stockOfCart';
import type { Way } from './Way';

const stateNow = () => StoreProviderService.getStore().getState();
const linesNow = (): Entries[] => articlesOf(CartSelector.getCart(stateNow())?.entries);

/** What only this root looks at between the basket and its delivery. */
export const ownGates = {
  /** An order comes by one way, and none suits all lines. */
  isDivided: (lines: readonly Entries[]): boolean =>
    lines.length > 1 && leftBehind(lines, 'store').length > 0 && leftBehind(lines, 'home').length > 0,
  /** A line of which there are too few by now. While nobody can say, the delivery step finds out. */
  async findShortage(): Promise<Entries | undefined> {
    if (!ConfigHelper.isConceptVoltari()) return undefined;
    try {
      const records = await readStockOfCart();
      return linesNow().find(({ sku, quantity }) => {
        const record = records.find(({ skurefrence }) => skurefrence.skuCode === sku);
        return record !== undefined && record.stock < quantity;
      });
    } catch (error) {
      Logger.info('The stock of the basket was not read', messageOf(error));
      return undefined;
    }
  },
  /** Takes out what cannot come that way. */
  async keepOnly(way: Way): Promise<void> {
    const lines = leftBehind(linesNow(), way);
    if (lines.length > 0) await setAside.take(lines);
  },
  /** Electronics are sold to people with an account. */
  isGuestWelcome: (): boolean => !ConfigHelper.isConceptVoltari(),
  isVirtual: (lines: readonly Entries[]): boolean => lines.length > 0 && lines.every(isVirtual),
};
