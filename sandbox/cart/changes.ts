import { type Found, find } from '../catalogue/catalogue';
import { findArea } from '../catalogue/places';
import { carrierOf } from '../delivery/parcelPlan';
import { Refusal } from '../Refusal';
import { stockOf } from '../stock/stock';
import type { World } from '../world';
import type { Cart, Inscription, Line } from './Cart';
import { forgetCart, newLine } from './carts';

const MOST_LINES = 50;
export const MOST_GIFT_CARDS = 5;

/** The article that a code means. A code for several sizes is refused, because the shopper must choose. */
function articleOf(code: string): Found {
  const article = find(code);
  if (!article || article.product.discontinued) throw new Refusal('unknown product', code);
  const { product, colour, sku } = article;
  const number = code.replace(/^[a-z]+_?/i, '');
  const isArticle = number === sku.sku || number === sku.barcode;
  const isOnlyOne = colour.skus.length === 1 && (number === colour.id || product.colours.length === 1);
  if (!isArticle && !isOnlyOne) throw new Refusal('not chosen', code);
  return article;
}

const isQuantity = (quantity: number): boolean => Number.isInteger(quantity) && quantity > 0;

/** Makes all of the changes or, if one fails, none. */
export function together<Result>(cart: Cart, change: () => Result): Result {
  const backup = structuredClone({ lines: cart.lines, vouchers: cart.vouchers, version: cart.version });
  try {
    return change();
  } catch (error) {
    Object.assign(cart, backup);
    throw error;
  }
}

const piecesOf = (cart: Cart, isCounted: (line: Line) => boolean): number =>
  cart.lines.filter(isCounted).reduce((sum, { quantity }) => sum + quantity, 0);

function checkQuantity(world: World, cart: Cart, { product, sku }: Found, more: number): void {
  if (!isQuantity(more)) throw new Refusal('wrong quantity', sku.sku);
  const piecesInCart = piecesOf(cart, (line) => line.sku === sku.sku);
  if (piecesInCart + more > stockOf(world, sku.sku)) throw new Refusal('out of stock', sku.sku);
  if (piecesInCart + more > product.delivery.threshold) throw new Refusal('over the limit', sku.sku);
}

export interface NewItem {
  /** Code of a product, a colour or an article. */
  code: string;
  quantity: number;
  inscription?: Inscription;
  /** Warranties and care plans. */
  extras?: { code: string; quantity: number }[];
  /** Sells a package as a whole. Hybris sells some only in parts. */
  isWhole?: boolean;
}

const isExtra = ({ product }: Found): boolean => product.item === 'service';

/** Sent gift cards can't be recalled, so the recipient is checked first. */
function checkGiftCard({ product, sku }: Found, inscription: Inscription = {}): void {
  if (product.item !== 'egiftcard') throw new Refusal('unknown product', sku.sku);
  const { Full_Name: name = '', Email: email = '' } = inscription;
  if (!name.trim() || !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal('no receiver');
}

/** The articles of warranties and care plans, as far as they are sold with the product. */
function extrasFor({ product }: Found, extras: NewItem['extras'] = []) {
  const offeredExtras = product.references
    .filter(({ kind }) => kind === 'WARRANTY' || kind === 'CARE_PLAN')
    .flatMap(({ products }) => products);
  return extras.map(({ code, quantity }) => {
    const article = articleOf(code);
    if (!offeredExtras.includes(article.product.id)) throw new Refusal('needs its main product', code);
    if (!isQuantity(quantity)) throw new Refusal('wrong quantity', code);
    return { sku: article.sku.sku, quantity };
  });
}

const giftsOf = ({ product }: Found, quantity: number) =>
  product.references
    .filter(({ kind }) => kind === 'FREE_GIFT')
    .flatMap(({ products }) => products)
    .map((id) => ({ sku: articleOf(id).sku.sku, quantity, isGift: true }));

/** Adds an article to the cart, or to its existing line. */
export function add(world: World, cart: Cart, item: NewItem): Line {
  const { code, quantity, inscription, extras } = item;
  const article = articleOf(code);
  if (isExtra(article)) throw new Refusal('needs its main product', code);
  if (article.product.soldInParts && !item.isWhole) throw new Refusal('sold in parts', code);
  if (cart.isForGiftCards) checkGiftCard(article, inscription);
  checkQuantity(world, cart, article, quantity);
  const { sku } = article.sku;
  const soldExtras = extrasFor(article, extras);
  const isAlone = inscription !== undefined || soldExtras.length > 0;
  const existingLine = cart.lines.find((line) => line.sku === sku && !line.inscription && !line.parent);
  let line = isAlone ? undefined : existingLine;
  if (line) {
    line.quantity += quantity;
    for (const gift of cart.lines) if (gift.isGift && gift.parent === line.id) gift.quantity = line.quantity;
  } else {
    if (cart.lines.length >= (cart.isForGiftCards ? MOST_GIFT_CARDS : MOST_LINES))
      throw new Refusal('basket full', sku);
    line = newLine(world, { sku, quantity, inscription });
    const parent = line.id;
    cart.lines.push(
      line,
      ...[...soldExtras, ...giftsOf(article, quantity)].map((extra) => newLine(world, { ...extra, parent })),
    );
  }
  cart.version += 1;
  return line;
}

const lineOf = (cart: Cart, id: string): Line => {
  const line = cart.lines.find((other) => other.id === id);
  if (!line) throw new Refusal('no such line');
  return line;
};

/** A store sends that many pieces of an article. The warehouse sends the others, which have a line of their own. */
const MOST_FROM_STORE = 3;

/** Gifts follow the quantity. Warranties and care plans get the given number, if there is one. */
export function setQuantity(
  world: World,
  cart: Cart,
  id: string,
  quantity: number,
  extras: NewItem['extras'] = [],
): void {
  const line = lineOf(cart, id);
  const article = find(line.sku)!;
  if (quantity === 0) {
    remove(cart, [id]);
    return;
  }
  if (!isQuantity(quantity)) throw new Refusal('wrong quantity', line.sku);
  if (quantity > line.quantity) checkQuantity(world, cart, article, quantity - line.quantity);
  for (const extra of cart.lines.filter(({ parent }) => parent === id)) {
    const requestedExtra = extras.find(({ code }) => articleOf(code).sku.sku === extra.sku);
    if (extra.isGift) extra.quantity = quantity;
    else if (requestedExtra) extra.quantity = requestedExtra.quantity;
  }
  const isFromStore = carrierOf(article, findArea(cart.area), cart.mode) === 'store';
  line.quantity = isFromStore ? Math.min(quantity, MOST_FROM_STORE) : quantity;
  if (line.quantity < quantity)
    cart.lines.push(newLine(world, { sku: line.sku, quantity: quantity - line.quantity }));
  delete line.complaint;
  cart.version += 1;
}

/** Changes design, amount or receiver of a gift card; the line keeps its place. */
export function changeGiftCard(
  world: World,
  cart: Cart,
  id: string,
  { code, inscription }: Omit<NewItem, 'quantity'>,
): void {
  const line = lineOf(cart, id);
  const article = articleOf(code);
  checkGiftCard(article, inscription);
  if (article.sku.sku !== line.sku) checkQuantity(world, cart, article, line.quantity);
  Object.assign(line, { sku: article.sku.sku, inscription });
  cart.version += 1;
}

/** Removes lines, with their warranties and free gifts. */
export function remove(cart: Cart, ids: string[]): void {
  for (const id of ids) lineOf(cart, id);
  cart.lines = cart.lines.filter(({ id, parent }) => !ids.includes(id) && !ids.includes(parent ?? ''));
  if (cart.lines.length === 0) cart.vouchers = [];
  cart.version += 1;
}

/** Moves the goods of one cart to another, as far as stock allows, but not its codes. The first cart is gone then. */
export function merge(world: World, from: Cart, into: Cart): void {
  for (const line of from.lines.filter(({ parent }) => !parent)) {
    const extras = from.lines
      .filter(({ parent, isGift }) => parent === line.id && !isGift)
      .map(({ sku, quantity }) => ({ code: sku, quantity }));
    for (let { quantity } = line; quantity > 0; quantity -= 1) {
      try {
        add(world, into, { code: line.sku, quantity, inscription: line.inscription, extras });
        break;
      } catch {
        // A smaller quantity may still fit.
      }
    }
  }
  into.version += 1;
  forgetCart(world, from);
}
