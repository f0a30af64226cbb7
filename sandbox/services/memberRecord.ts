/*
 * Builds the loyalty record of a shopper from the membership state, the points ledger and what
 * linkOf knows. memberRecord gathers the fields, hybrisMember reshapes its result, and
 * memberIfReached wraps either reader so that a refusal by the programme becomes undefined.
 * Several fields turn on whether the membership is linked: before that, the card number is the
 * holder's and the available points read 0.
 */
import { balanceOf } from '../loyalty/ledger';
import { attemptsOf, linkOf, membershipStateOf, ProgrammeRefusal } from '../loyalty/memberships';
import { pointWorth } from '../loyalty/points';
import { type Account, wholeMobileOf } from '../people/accounts';
import { inSecondForm } from '../secondForms';
import type { World } from '../world';
import { priceIn } from './walletRecord';

const TIERS = ['MEMBER', 'SILVER', 'GOLD', 'PLATINUM'];
const DAY = 24 * 60 * 60 * 1000;

const dayIn = (days: number): string => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

function nextTierOf({ tier }: Pick<Account['loyalty'], 'tier'>): string {
  // CLASSIC counts as MEMBER, so its next tier is SILVER; the cap keeps PLATINUM, the last, at
  // itself.
  const step = TIERS.indexOf(tier === 'CLASSIC' ? 'MEMBER' : tier);
  return TIERS[Math.min(step + 1, TIERS.length - 1)];
}

/** The loyalty programme's record of a shopper, as Broadleaf passes it on. The value of points is in the currency of the shop. */
export function memberRecord(world: World, account: Account, country = account.country) {
  const loyalty = membershipStateOf(world, account);
  const points = balanceOf(world, account.email, 'points');
  // If the link has no holder or finding, the shopper's own account and lookup are used, so
  // loyalty has to be read before this line.
  const { mode, number, holder = account, finding = loyalty.lookup } = linkOf(world, account);
  const isLinked = ['LINKED', 'JUST_LINKED'].includes(loyalty.state);
  const nextTier = nextTierOf(loyalty);
  const worth = pointWorth(country);
  return {
    cardNumber: (isLinked ? account : holder).loyalty.cardNumber,
    displayName: `${holder.firstName} ${holder.lastName}`,
    firstName: holder.firstName,
    emailId: holder.email,
    mobileNumber: isLinked ? wholeMobileOf(account) : number,
    memberLinkingStatus: loyalty.state,
    memberStatus: loyalty.state,
    accountEnquiryStatus: finding,
    loyaltyLinkingMode: mode,
    loyaltyVerificationMode: holder.loyalty.verifyBy,
    verifiedUser: account.mobile.verified,
    message: attemptsOf(world, account).message ?? '',
    okToRedeem: isLinked && points > 0,
    pointsAvailable: isLinked ? points : 0,
    conversionRate: inSecondForm(world) ? String(worth) : worth,
    maximumRedeemablePoints: points,
    tierStatus: isLinked ? loyalty.tier : '',
    nextTierName: nextTier,
    tierActivity: loyalty.activity,
    tierForMessageDisplay: loyalty.activity === 'Upgrade' ? nextTier : loyalty.tier,
    processedTranxCount: loyalty.purchasesMade,
    pendingTranxCount: loyalty.purchasesLeft,
    tierExpiryDate: dayIn(245),
    lastTierEvaluateDate: dayIn(62),
    tierOnboardFlag: loyalty.onboardingDue,
    isTierBenefitEnabled: loyalty.tierBenefits,
    isCBCCUser: loyalty.coBrandCard,
  };
}

/** Hybris sends the value of all points instead of one, and says with the profile whether tiers have benefits. */
export function hybrisMember(world: World, account: Account, country = account.country) {
  // Both fields are taken out here and go back in only for the second form.
  const { conversionRate, isTierBenefitEnabled, ...record } = memberRecord(world, account, country);
  // The worth is fetched anew because conversionRate may be a string: 200 points at 0.05 each give
  // 10. An unlinked shopper has 0 available points, hence a value of 0.
  return {
    ...record,
    userTier: record.tierStatus,
    loyaltyPointsValue: priceIn({ country })(record.pointsAvailable * pointWorth(country)),
    ...(inSecondForm(world) && { conversionRate, isTierBenefitEnabled }),
  };
}

/** The member record; undefined while the programme can't be reached. */
export function memberIfReached(
  world: World,
  account?: Account,
  read: typeof memberRecord | typeof hybrisMember = memberRecord,
  country = account?.country,
) {
  try {
    // Without an account the result is undefined too. The reader has to be synchronous, as a
    // rejected promise would pass this catch.
    return account && read(world, account, country);
  } catch (error) {
    if (error instanceof ProgrammeRefusal) return undefined;
    throw error;
  }
}
