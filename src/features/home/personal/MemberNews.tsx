import { ConfigHelper } from '@/config/ConfigHelper';
import { CardGreeting } from '@/features/loyalty/onboarding/CardGreeting';
import { TierGreeting } from '@/features/loyalty/onboarding/TierGreeting';
import { isHybris } from '@/root';

/** What a member should hear first. One root tells of a new tier here where no bank's card is offered. */
export const MemberNews = () =>
  ConfigHelper.isNordanCobrandCardEnabled() ? <CardGreeting /> : isHybris && <TierGreeting />;
