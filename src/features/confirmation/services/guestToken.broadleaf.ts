import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';

/** The token of the ordered cart, until a new cart is opened. */
export const guestTokenNow = (): string | undefined => TokenAccessorService.guestCartToken;
