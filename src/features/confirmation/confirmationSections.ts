import type { SectionRow } from '@/components/wrappers/SectionTable';
import { Payments } from '@/features/orders/components/Payments';
import { costOf, paymentsOf } from '@/features/orders/models/paymentsOf';
import { RateOrder } from '@/features/orders/ratings/RateOrder';
import { ReferralInvitation } from '@/features/session/referral/ReferralInvitation';
import { WalletPass } from '@/platform/WalletPass';
import { isHybris } from '@/root';
import type { Confirmation } from './Confirmation';
import { BankCard } from './sections/BankCard';
import { CashCode } from './sections/CashCode';
import { CrestleWelcome, hasCrestle } from './sections/CrestleWelcome';
import { DeliveryNotes, hasNotes } from './sections/DeliveryNotes';
import { GuestAccount } from './sections/GuestAccount';
import { GuestReferral } from './sections/GuestReferral';
import { HelpContacts } from './sections/HelpContacts';
import { OrderPoints } from './sections/OrderPoints';
import { OrderTotal } from './sections/OrderTotal';
import { PickUp } from './sections/PickUp';
import { hasPromotions, Promotions } from './sections/Promotions';
import { Recommendations } from './sections/Recommendations';
import { Shipments } from './sections/Shipments';
import { ThankYouHeader } from './sections/ThankYouHeader';
import { WalletPassButton } from './sections/WalletPassButton';

const isPlaced = ({ isPending, order }: Confirmation): boolean => !isPending && order.code !== '';

/** Only the guest can send the code to Hybris, so it comes before an account, which takes over the order. */
const isCodeFirst = ({ order, isSignedIn, isConfirmed }: Confirmation): boolean =>
  isHybris && !isSignedIn && order.isOtpRequiredForOrder && !isConfirmed;

/** Sections of the page from top to bottom. While a payment is being checked, only certain facts are shown. */
export const confirmationSections: readonly SectionRow<Confirmation>[] = [
  { name: 'thanks', Section: ThankYouHeader },
  {
    name: 'code',
    isDue: ({ order, isConfirmed }) => order.isOtpRequiredForOrder || isConfirmed,
    Section: CashCode,
  },
  { name: 'pickUp', isDue: ({ order }) => order.isCollected, Section: PickUp },
  { name: 'shipments', isDue: ({ shipments }) => shipments.length > 0, Section: Shipments },
  { name: 'notes', isDue: hasNotes, Section: DeliveryNotes },
  { name: 'membership', isDue: hasCrestle, Section: CrestleWelcome },
  { name: 'total', Section: OrderTotal },
  {
    name: 'payments',
    // The total says enough about a single payment of the same amount.
    isDue: ({ order }) => paymentsOf(order).some(({ amount }) => amount !== costOf(order)),
    Section: Payments,
  },
  {
    name: 'loyalty',
    isDue: (facts) => isPlaced(facts) && !isCodeFirst(facts),
    Section: OrderPoints,
  },
  { name: 'bank card', isDue: isPlaced, Section: BankCard },
  {
    name: 'account',
    // Also after the sign-in that follows, to say that it worked.
    isDue: (facts) => isPlaced(facts) && facts.order.guestCustomer && !isCodeFirst(facts),
    Section: GuestAccount,
  },
  { name: 'promotions', isDue: hasPromotions, Section: Promotions },
  {
    name: 'wallet pass',
    isDue: ({ order }) => order.applePassUrl !== '' && WalletPass.isOffered(),
    Section: WalletPassButton,
  },
  {
    name: 'referral',
    isDue: (facts) => isPlaced(facts) && facts.isSignedIn && !facts.order.isOfGiftCards,
    Section: ReferralInvitation,
  },
  {
    name: 'referral for guests',
    isDue: (facts) =>
      isPlaced(facts) && facts.order.guestCustomer && !facts.isSignedIn && !facts.order.isOfGiftCards,
    Section: GuestReferral,
  },
  {
    name: 'rating',
    isDue: (facts) => isPlaced(facts) && facts.isSignedIn && !facts.guestToken,
    Section: RateOrder,
  },
  { name: 'contact', Section: HelpContacts },
  { name: 'rails', Section: Recommendations },
];
