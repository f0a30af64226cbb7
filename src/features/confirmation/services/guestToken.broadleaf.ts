import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';

/** That of the cart which was ordered, until a new one is opened. */
export const guestTokenNow = (): string | undefined => TokenAccessorService.guestCartToken;
