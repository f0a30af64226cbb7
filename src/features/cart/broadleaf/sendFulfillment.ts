import { ApiClientError } from '@/api/ApiClientError';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { BLCartUtils } from './BLCartUtils';
import type { BroadleafCart } from './BroadleafCart';
import { cartCalls } from './cartCalls';
import { cartKeeper, heldCart } from './keepCart';

const PLACE_MISSING: TextKey = 'common:validationFulfillmentError';

const REASONS: Partial<Record<string, TextKey>> = {
  'validation.fulfillment-group.address.city.required': PLACE_MISSING,
  'validation.fulfillment-group.address.state-province-region.required': PLACE_MISSING,
  'validation.fulfillment-group.address.email-address.not.valid': 'common:invalidEmail',
};

/** Why the cart service does not take a delivery; nothing when it does. A list without reasons is a no all the same. */
export function refusalOf({ internalAttributes }: BroadleafCart): TextKey | undefined {
  const reasons = internalAttributes?.FULFILLMENT_VALIDATION as { code?: string }[] | undefined;
  if (!reasons) return undefined;
  return REASONS[reasons[0]?.code ?? ''] ?? 'common:validationFul';
}

/**
 * Tells the cart how it is to come, and keeps the cart that comes back. It is a step of `changeCart`. What the service
 * declines leaves everything as it was.
 */
export async function sendFulfillment(
  fulfillmentGroupRequest: object,
  cart = heldCart(),
): Promise<BroadleafCart> {
  if (!cart) throw new ApiClientError();
  const group = BLCartUtils.getNonVirtualFulfillmentGroup(cart) ?? cart.fulfillmentGroups?.[0];
  const keep = cartKeeper();
  const answer = await cartCalls.updateFulfillmentGroupInCartWithoutSavingLocally({
    cartId: cart.id,
    fulfillmentGroupID: group?.referenceNumber ?? '',
    fulfillmentGroupRequest,
    options: { headers: await blHeaders.device() },
  });
  const refusal = refusalOf(answer);
  if (refusal) throw new ApiClientError(I18nService.t(refusal));
  return keep(answer);
}
