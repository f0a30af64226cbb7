import { useRef } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Order } from '@/features/orders/models/Order';
import type { GuestValues } from '@/features/signIn/finishAuthJourney';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { LoyaltyWidget } from '../components/LoyaltyWidget';
import { useMembership } from '../hooks/useMembership';
import { OvantiUserTiers, OvantiUserTierUtils } from '../tierDesign';
import { EarnedPoints } from './EarnedPoints';
import { membershipAfterOrder } from './membershipAfterOrder';
import { ThankYouTierProgressCard } from './ThankYouTierProgressCard';

interface Props {
  /** The order in the back end's form. */
  json: object | null;
  order: Order;
  /** A guest's order has the number of a member. Undefined until that is known. */
  isGuestMember: boolean | undefined;
  /** For the account of its shopper, if that is a guest. */
  guestValues?: GuestValues;
}

/** Points for an order. Members see their effect on the tier, everybody else how to get them. */
export function OrderMembership({ json, order, isGuestMember, guestValues }: Props) {
  const { t } = useTranslation();
  const { loyalty: member } = useMembership();
  // The progress is worked out from the record before the order, also after it has been reloaded.
  const activityBefore = useRef(member?.tierActivity);
  activityBefore.current ??= member?.tierActivity;
  const isMember = member?.isLinkedToUser && member.isTierBenefitEnabled;
  const afterOrder = isMember && json ? membershipAfterOrder(json, activityBefore.current) : undefined;
  // Some orders lack the flag for card holders.
  if (afterOrder && member?.isCBCCUser) afterOrder.isCardHolder = true;
  if (member?.isLinkedToUser && !LocaleService.current().isRegionGCC) return <EarnedPoints order={order} />;
  if (isGuestMember === undefined) return null;
  const { isCrossBorderTransaction } = order;
  // Some orders have them only in the member's part, others only outside it.
  const points = order.totalLoyaltyPoints || (afterOrder?.points ?? 0);
  if (!afterOrder || !ConfigHelper.isThankYouPageOvantiEnhancement()) {
    const praise = afterOrder?.isQualifying
      ? t(
          OvantiUserTierUtils.normalizeTier(afterOrder.tier) === OvantiUserTiers.PLATINUM
            ? 'myAccount:congratsTextPlatinum'
            : 'myAccount:congratsForNextTier',
        )
      : undefined;
    const facts = { points, isCrossBorderTransaction, praise, isGuestMember, guestValues };
    return <LoyaltyWidget origin="orderConfirmation" {...facts} />;
  }
  afterOrder.points ||= points;
  return points > 0 && <ThankYouTierProgressCard afterOrder={afterOrder} />;
}
