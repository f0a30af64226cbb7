import type { ReactElement } from 'react';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { stillToCome } from '@/utils/stillToCome';

interface PromotionProps {
  widgetOrigin: 'checkoutSignIn' | 'signIn';
  /** What the basket earns. */
  ovantiPoints?: string;
}

export const signInToCome = {
  AuthOvantiWidget: stillToCome(
    'loyalty',
    'what the programme offers to whoever signs in or up',
    (_props: PromotionProps): ReactElement | null => null,
  ),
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
