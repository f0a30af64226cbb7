import type { ComponentType } from 'react';
import type { AppNavigation } from '@/navigation/useAppNavigation';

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

/**
 * What the screens of the session ask of features that are still to come, each at one place. It stands apart
 * from what the watchers ask, since screens are loaded when they are first opened.
 */
export const screenNeighbours = {
  /** What the loyalty programme offers to whoever signs in or up. */
  AuthOvantiWidget: undefined as ComponentType<PromotionProps> | undefined,
  findMembership: async (_mobileNumber: string): Promise<Membership | undefined> => undefined,
  loyaltyStatus: async (): Promise<LoyaltyStatus | undefined> => undefined,
  /** Offers the programme to a shopper who is no member, where that is due. */
  offerMembership: async (_navigation: AppNavigation): Promise<void> => {},
  forgetLoyalty: async (): Promise<void> => {},

  /** Takes over the delivery area that the shopper had chosen before, or keeps the present one with the account. */
  settleDeliveryArea: async (): Promise<void> => {},
  /** Lets the shopper's messages come to this phone, and tells analytics whether they may. */
  registerForMessages: async (): Promise<void> => {},
  /** Asks which order of its parts the sign-in screen has for this shopper. */
  askSignInExperience: async (): Promise<void> => {},
  /** Where the shopper's way to the sign-up began, for analytics. */
  startPoint: (): object | undefined => undefined,
};
