import { ApiClientError } from '@/api/ApiClientError';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { BLCartRepository } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import { getCurrentCart, storeCartFrom } from './cartInStore';
import { changeLatestVersion } from './changeLatestVersion';
import { type CartOptions, VERSION_AHEAD } from './createCartCaller';
import { getMainFulfillmentGroup } from './fulfillmentGroups';
import { rememberSentFulfillment } from './lastSentFulfillment';
import { reportIfFails } from './reportIfFails';

const PLACE_MISSING: TextKey = 'common:validationFulfillmentError';

const REASONS: Partial<Record<string, TextKey>> = {
  'validation.fulfillment-group.address.city.required': PLACE_MISSING,
  'validation.fulfillment-group.address.state-province-region.required': PLACE_MISSING,
  'validation.fulfillment-group.address.email-address.not.valid': 'common:invalidEmail',
};

/**
 * The reason why the cart service refuses a delivery; nothing when it accepts. An empty list of reasons is a refusal
 * too.
 */
function findRefusal({ internalAttributes }: BroadleafCart): string | undefined {
  const reasons = internalAttributes?.FULFILLMENT_VALIDATION as { code?: string }[] | undefined;
  if (!reasons) return undefined;
  const code = reasons[0]?.code ?? '';
  const knownText = REASONS[code] ? '' : ConfigHelper.getApiErrorMessagesByError(code);
  return knownText || I18nService.t(REASONS[code] ?? 'common:validationFul');
}

type Fulfillment = object | (() => object | Promise<object>);

async function send(fulfillment: Fulfillment, cart: BroadleafCart | null): Promise<BroadleafCart> {
  if (!cart) throw new ApiClientError();
  const group = getMainFulfillmentGroup(cart);
  const buildRequest = typeof fulfillment === 'function' ? fulfillment : () => fulfillment;
  let request = {};
  const headers = await blHeaders.device();
  const sendRequest = async (current: CartOptions): Promise<BroadleafCart> => {
    request = await buildRequest();
    const changedCart = await BLCartRepository.updateFulfillmentGroup(
      cart.id,
      group?.referenceNumber ?? '',
      request,
      { ...current, headers },
    );
    const refusal = findRefusal(changedCart);
    if (refusal) throw new ApiClientError(refusal);
    return changedCart;
  };
  const answer = await reportIfFails(
    'updateFulfillmentGroupInCartWithoutSavingLocally',
    changeLatestVersion(cart.id, sendRequest, VERSION_AHEAD),
  );
  rememberSentFulfillment(answer, request);
  return answer;
}

/**
 * Sends a delivery to the cart service and stores the returned cart. Throws a refusal. Pass a function to build the
 * request for each try, because another phone may have changed the cart.
 */
export const sendAndStoreFulfillment = (
  fulfillment: Fulfillment,
  cart = getCurrentCart(),
): Promise<BroadleafCart> => storeCartFrom(send(fulfillment, cart));
