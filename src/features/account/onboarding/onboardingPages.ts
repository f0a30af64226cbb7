/*
 * Chooses the tour's pages and their order from the login and the tier. Pages hold text keys and
 * image names only, so whoever shows them translates the texts and looks up the pictures.
 */
import type { TextKey } from '@/i18n/TextKey';
import type { ImageName } from '@/theme/images/Images';

export interface OnboardingPage {
  image: ImageName;
  title: TextKey;
  description: TextKey;
}

const ORDERS: OnboardingPage = {
  image: 'emptyState',
  title: 'myAccount:tourOrdersTitle',
  description: 'myAccount:tourOrdersText',
};
const ADDRESSES: OnboardingPage = {
  image: 'noAddresses',
  title: 'myAccount:tourAddressesTitle',
  description: 'myAccount:tourAddressesText',
};
const SIGN_IN: OnboardingPage = {
  image: 'ovantiNewLogo',
  title: 'myAccount:tourSignInTitle',
  description: 'myAccount:tourSignInText',
};
const MEMBER: OnboardingPage = {
  image: 'ovantiNewLogo',
  title: 'myAccount:tourMemberTitle',
  description: 'myAccount:tourMemberText',
};

/** Onboarding pages about the account: guests learn why to have one, members where their points are. */
export function onboardingPages(isLoggedIn: boolean, tierStatus = ''): OnboardingPage[] {
  // The tier is ignored for guests, and their tour ends with the page about signing in.
  if (!isLoggedIn) return [ORDERS, ADDRESSES, SIGN_IN];
  // A shopper with a tier sees the membership first; an empty tier leaves two pages.
  return tierStatus ? [MEMBER, ORDERS, ADDRESSES] : [ORDERS, ADDRESSES];
}
