import { ApiClientError } from '@/api/ApiClientError';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { BLCartRepository } from '../broadleaf/BLCartRepository';
import { BLCartService } from '../broadleaf/BLCartService';
import type { BroadleafCart } from '../broadleaf/BroadleafCart';
import { type AddOutcome, blAddFlow } from '../broadleaf/blAddFlow';
import { getEntries } from '../broadleaf/cartEntries';
import { cartSteps } from '../broadleaf/cartSteps';
import { convertBLCartToCart } from '../broadleaf/convertBLCartToCart';
import { currentCartId, isMissingCart, priceCartRequest } from '../broadleaf/currentCart';
import { guestCartToken } from '../broadleaf/guestCartToken';
import { heldCart, kept } from '../broadleaf/keepCart';
import { trackCartError } from '../broadleaf/trackCartError';
import type { Entries } from '../models/Entries';
import { CartActions } from '../state/CartActions';
import type { Gateway } from './CartGatewayTypes';
import { CartUtils } from './CartUtils';
import { changeCart } from './cartChangeQueue';
import { inWords } from './inWords';

const dispatch = (action: { type: string }) => StoreProviderService.getStore().dispatch(action);

const createEmpty = (): Promise<BroadleafCart> =>
  cartSteps.createCart({ priceCartRequest: priceCartRequest() });

/** Nothing when the service no longer knows the cart. */
async function findCart(cartId: string): Promise<BroadleafCart | undefined> {
  try {
    return await cartSteps.getCart(cartId);
  } catch (error) {
    if (isMissingCart(error)) return undefined;
    throw error;
  }
}

async function openForGuest(): Promise<BroadleafCart> {
  const saved = await CartUtils.getGuestCartId();
  return (saved && (await findCart(saved.guid))) ?? createEmpty();
}

async function openOwn(): Promise<BroadleafCart> {
  const own = await BLCartRepository.resolveCart();
  return own.id ? kept(own as BroadleafCart) : createEmpty();
}

/** The guest's cart goes into the shopper's. While that fails, the shopper has the own one and the phone the other. */
async function openForShopper(): Promise<BroadleafCart> {
  const guests = await CartUtils.getGuestCartId();
  if (!guests) return openOwn();
  let cart: BroadleafCart | undefined;
  try {
    cart = await cartSteps.transferCart(guests.guid);
  } catch (error) {
    if (!isMissingCart(error)) {
      await openOwn();
      throw error;
    }
  }
  await CartUtils.removeGuestCartFromLocalStorage();
  await guestCartToken.forget();
  return cart ?? openOwn();
}

/** Those that are still there: what somebody has removed meanwhile is removed. */
const removeItems = (isWanted: (line: Entries) => boolean): Promise<void> =>
  changeCart(async () => {
    const cart = heldCart();
    const ids = getEntries(cart)
      .filter(isWanted)
      .map(({ cartItemID }) => cartItemID);
    if (!cart || ids.length === 0) return;
    if (ids.length === 1) await cartSteps.deleteCartItem(cart.id, ids[0]);
    else await cartSteps.removeBulkCartItems(cart.id, ids);
  }).catch((error) => {
    trackCartError(error, 'deleteCartItem');
    throw error;
  });

/** The article of that code, or of a product that has no other. */
async function choiceFor(code: string): Promise<VariantChoice | undefined> {
  const choice = await blAddFlow.begin(code);
  return choice && (blAddFlow.isReady(choice) || choice.productVariant?.sku === code) ? choice : undefined;
}

function check(outcome: AddOutcome | undefined): void {
  if (!outcome) throw new ApiClientError(I18nService.t('discovery:failedToAddCart'));
  if (outcome.isAdded) return;
  const { details } = outcome.error as Partial<ApiClientError>;
  throw new ApiClientError(outcome.message, details);
}

const openNow = (): Promise<BroadleafCart> =>
  TokenAccessorService.isUserLoggedIn() ? openForShopper() : openForGuest();

export const CartGateway: Gateway = {
  open: () =>
    inWords(
      changeCart(async () => {
        const cart = await openNow();
        dispatch(CartActions.createCartSuccess(cart));
        return convertBLCartToCart(cart);
      }),
      'checkOut:basketNotLoaded',
    ),
  read: ({ cartId = '' }) =>
    inWords(
      changeCart(async () => {
        const id = (await currentCartId()) || cartId;
        return convertBLCartToCart((id && (await findCart(id))) || (await openNow()));
      }),
      'checkOut:basketNotLoaded',
    ),
  close: () =>
    changeCart(async () => {
      await StorageService.clearCart(TokenAccessorService.isUserLoggedIn());
      dispatch(CartActions.clearCart());
    }),

  async add({ code, quantity }) {
    const choice = await choiceFor(code);
    check(choice && (await blAddFlow.addChoice(choice, quantity)));
  },
  async addMany({ productsData }) {
    const items = await Promise.all(
      productsData.addToCartProductData.map(async ({ productCode, quantity }) => {
        const choice = await choiceFor(productCode);
        const item = choice && addItemRequestOf(choice);
        return item && { ...item, quantity };
      }),
    );
    const found = items.filter((item) => item !== undefined);
    check(found.length === items.length ? await blAddFlow.addMany(found) : undefined);
  },

  async setQuantity({ cartItemID }, quantity) {
    await inWords(BLCartService.updateCartItem(heldCart()?.id ?? '', { itemId: cartItemID, quantity }));
  },
  remove: (lines) =>
    inWords(removeItems(({ cartItemID }) => lines.some((line) => line.cartItemID === cartItemID))),
  removeByNumber: (entryNumbers) =>
    inWords(removeItems(({ entryNumber }) => entryNumbers.includes(entryNumber))),
};
