import { ANONYMOUS } from '@/features/session/AuthConstants';

/** Any guest's token opens the order here, so only the kind is noted. */
export const guestTokenNow = (): string => ANONYMOUS;
