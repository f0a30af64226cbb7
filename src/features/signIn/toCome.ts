import type { ReactElement } from 'react';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { stillToCome } from '@/utils/stillToCome';

/** A member of the loyalty programme whose number has just been proved. */
export interface Membership {
  mobileNumber?: string;
  displayName?: string;
  /** It belongs to an account of the shop already. */
  ecomLinked?: boolean;
}

export interface LoyaltyStatus {
  tierStatus?: string;
  cardNumber?: string;
}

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
  findMembership: stillToCome(
    'loyalty',
    'the membership of a proved number',
    async (_mobileNumber: string): Promise<Membership | undefined> => undefined,
  ),
  loyaltyStatus: stillToCome(
    'loyalty',
    'tier and card of whoever has signed in',
    async (): Promise<LoyaltyStatus | undefined> => undefined,
  ),
  offerMembership: stillToCome(
    'loyalty',
    'offering the programme to a shopper who is no member, where that is due',
    async (_navigation: AppNavigation): Promise<void> => {},
  ),
  forgetLoyalty: stillToCome(
    'loyalty',
    'loading the membership anew once the number has changed',
    async (): Promise<void> => {},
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
