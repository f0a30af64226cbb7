import { ApiClientError } from '@/api/ApiClientError';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { type AddOutcome, blAddFlow } from '../broadleaf/blAddFlow';
import { cartCalls } from '../broadleaf/cartCalls';
import { currentCartId } from '../broadleaf/currentCart';
import { heldCart } from '../broadleaf/keepCart';
import type { CartChanges } from './CartGatewayTypes';
import { changeCart } from './changeCart';

/** The article of that code, or of a product that has no other. */
async function choiceFor(code: string): Promise<VariantChoice | undefined> {
  const choice = await blAddFlow.begin(code);
  return choice && (blAddFlow.isReady(choice) || choice.productVariant?.sku === code) ? choice : undefined;
}

function check(outcome: AddOutcome | undefined): void {
  if (!outcome) throw new ApiClientError(I18nService.t('discovery:failedToAddCart'));
  if (!outcome.isAdded) throw outcome.error;
}

const idsInCart = (ids: readonly string[]): string[] =>
  (heldCart()?.cartItems ?? []).flatMap(({ id }) => (ids.includes(id) ? id : []));

async function removeItems(wanted: readonly string[]): Promise<void> {
  const ids = idsInCart(wanted);
  if (ids.length === 0) return;
  const cartId = await currentCartId();
  try {
    if (ids.length === 1) await cartCalls.deleteCartItem(cartId, ids[0]);
    else await cartCalls.removeBulkCartItems(cartId, ids);
  } catch (error) {
    // Another phone may have been quicker with one of them.
    if (idsInCart(ids).length === ids.length) throw error;
    await removeItems(ids);
  }
}

export const cartChanges: CartChanges = {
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

  async setQuantity({ cartItemID: itemId }, quantity) {
    await changeCart({
      name: 'updateCartItem',
      async send() {
        try {
          await cartCalls.updateCartItem(await currentCartId(), { itemId, quantity });
        } catch (error) {
          throw idsInCart([itemId]).length > 0
            ? error
            : new ApiClientError(I18nService.t('checkOut:lineMissing'));
        }
      },
    });
  },
  remove: (lines) =>
    changeCart({
      name: 'deleteCartItem',
      send: () => removeItems(lines.map(({ cartItemID }) => cartItemID)),
    }),
};
