import { ConfigHelper } from '@/config/ConfigHelper';
import { CardGreeting } from '@/features/loyalty/onboarding/CardGreeting';
import { TierGreeting } from '@/features/loyalty/onboarding/TierGreeting';
import { isHybris } from '@/root';

/** News of the loyalty programme: the bank's card, or in Hybris the member's new tier where no card is offered. */
export const LoyaltyGreeting = () =>
  ConfigHelper.isNordanCobrandCardEnabled() ? <CardGreeting /> : isHybris && <TierGreeting />;
