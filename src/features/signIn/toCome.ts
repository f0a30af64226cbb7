import type { AppNavigation } from '@/navigation/useAppNavigation';
import { stillToCome } from '@/utils/stillToCome';

export const signInToCome = {
  offerMembership: stillToCome(
    'loyalty',
    'offering the programme to a shopper who is no member, where that is due',
    async (_navigation: AppNavigation): Promise<void> => {},
  ),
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
