import { stillToCome } from '@/utils/stillToCome';

export const signInToCome = {
  startPoint: stillToCome(
    'analytics',
    'where the shopper’s way to the sign-up began',
    (): object | undefined => undefined,
  ),
};
