import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LoyaltyWidget } from '../components/LoyaltyWidget';
import { useMembership } from '../hooks/useMembership';
import { orderStanding } from './orderStanding';
import { ThankYouTierProgressCard } from './ThankYouTierProgressCard';

interface Props {
  /** The order as the back end told it. */
  json: object | null;
  points: number;
  isCrossBorderTransaction: boolean;
}

/** What an order earns: for a member where it leads, for everybody else the way to it. */
export function OrderMembership({ json, points, isCrossBorderTransaction }: Props) {
  const { loyalty } = useMembership();
  const isMember = loyalty?.isLinkedToUser && loyalty.isTierBenefitEnabled;
  const { tierActivity: activity, isCBCCUser: isCardHolder } = loyalty ?? {};
  const standing = useMemo(() => {
    const told = isMember && json ? orderStanding(json, activity) : undefined;
    // Not every order tells of the card.
    return told && isCardHolder ? { ...told, isCardHolder } : told;
  }, [isMember, json, activity, isCardHolder]);
  if (!standing || !ConfigHelper.isThankYouPageOvantiEnhancement()) {
    return <LoyaltyWidget origin="orderConfirmation" {...{ points, isCrossBorderTransaction }} />;
  }
  return points > 0 && <ThankYouTierProgressCard standing={standing} />;
}
