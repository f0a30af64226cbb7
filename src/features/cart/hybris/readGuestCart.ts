import { ANONYMOUS } from '@/api/CommonService';
import { SessionService } from '@/features/session/services/SessionService.hybris';
import { buildCartCall } from '../currentCart.hybris';
import type { Cart } from '../models/Cart.hybris';
import type { CartIds } from '../state/CartRequests';
import { CartRepository } from './CartRepository';

/** Reads a guest's cart, also after the sign-in. */
export async function readGuestCart(ids: CartIds): Promise<Cart> {
  const call = await buildCartCall(ids, { fields: 'BASIC' });
  call.pathParams.userId = ANONYMOUS;
  call.headers = await SessionService.requestGuestHeaders();
  return CartRepository.getCart(call);
}
