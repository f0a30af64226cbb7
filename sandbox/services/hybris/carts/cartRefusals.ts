import type { Context } from 'hono';
import { type Reason, Refusal } from '../../../cart/changes';
import { find, hybrisCode } from '../../../catalogue/catalogue';
import type { SandboxEnv } from '../../../service';
import { refuse } from '../refuse';

const MODIFICATION = 'CommerceCartModificationError';

const ERRORS: Record<Reason, [type: string, message: string]> = {
  'unknown product': ['UnknownIdentifierError', 'pdp.product.notfound'],
  'not chosen': ['VariantNotChosenError', 'cartItem.configError.noVariantFound'],
  'out of stock': ['InsufficientStockError', 'InsufficientStockError'],
  'over the limit': [MODIFICATION, 'product.threshold.error.msg'],
  'basket full': [MODIFICATION, 'cart.threshold.breach'],
  'needs its main product': [MODIFICATION, 'addon.limit.exceeded'],
  'no such line': ['CartEntryError', 'cart.entries.missing'],
};

/** Runs a change of a cart; one that the cart does not take is answered in the back end's words. */
export async function answerChange(
  c: Context<SandboxEnv>,
  change: () => object | Promise<object>,
): Promise<Response> {
  try {
    return c.json(await change());
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const [type, message] = ERRORS[error.reason];
    const product = find(error.sku)?.product;
    return refuse(c, 400, type, message, { subject: product && hybrisCode(product, error.sku) });
  }
}
