import { stillToCome } from '@/utils/stillToCome';

export const signInToCome = {
  registerForMessages: stillToCome(
    'notifications',
    'letting the shopper’s messages come to this phone, and telling analytics whether they may',
    async (): Promise<void> => {},
  ),
  startPoint: stillToCome(
    'analytics',
    'where the shopper’s way to the sign-up began',
    (): object | undefined => undefined,
  ),
};
