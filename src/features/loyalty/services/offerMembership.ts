import { AccountEnquiryStatus as Found } from '@/models/Loyalty';
import { currentScreen } from '@/navigation/mover';
import type { RouteKey } from '@/navigation/RouteKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';
import { membershipOf } from '../memberFacts';
import { internationalNumber, isNumberConfirmed } from './confirmNumber';
import { type JoinState, joinMemory, LoyaltyPopUpDisplayState as Shown } from './joinMemory';
import { LoyaltyService } from './LoyaltyService';
import type { LookUp } from './LoyaltyServiceTypes';
import { isLinkImpossible } from './linkFailures';

const DAY_MS = 24 * 60 * 60 * 1000;
const PAUSE_MS = 30 * DAY_MS;
/** Milliseconds. The sign-in waits for the look-up. */
const TIMEOUT_MS = 3000;

/** The shopper is a member now, or wants to see the programme's page. */
export type JoinOutcome = 'joined' | 'loyalty';

export interface JoinParams {
  lookupResponse: LookUp;
  state: JoinState;
  /** Called once when the pop-up has closed, with its outcome. */
  onClosed: (outcome?: JoinOutcome) => void;
}

const POP_UPS: Partial<Record<string, RouteKey>> = {
  [Found.UnLinkedAccount]: 'ovantiPopupAccountFoundScreen',
  [Found.NoAccount]: 'ovantiPopupBecomeMemberScreen',
};

/**
 * The shopper's number; empty for guests, members and locked memberships. An unconfirmed number may be somebody else's,
 * whose membership is private.
 */
function numberToLookUp(): string {
  const state = getState();
  const membership = membershipOf(state);
  // Locked or blocked memberships cannot be linked.
  if (membership?.isLinkedToUser || isLinkImpossible(membership?.memberLinkingStatus ?? '')) return '';
  return isNumberConfirmed() ? internationalNumber() : '';
}

/** Looks up the number of a shopper without a membership. */
export async function lookUpOwnNumber(): Promise<LookUp | undefined> {
  const number = numberToLookUp();
  return number ? LoyaltyService.lookUp(number) : undefined;
}

/** Opens the pop-up that fits the result. Resolves when the shopper has closed it: whether they have joined. */
export async function openJoinPopUp(
  navigation: AppNavigation,
  lookupResponse: LookUp,
  { state = Shown.Display as JoinState, isFromBasket = false } = {},
): Promise<boolean> {
  const route = POP_UPS[lookupResponse.accountEnquiryResult];
  if (!route) return false;
  const outcome = await new Promise<JoinOutcome | undefined>((onClosed) => {
    navigation.navigate(route, { lookupResponse, state, onClosed });
  });
  // Opened after the caller has closed the sign-in. From the basket, the checkout goes on instead.
  if (outcome === 'loyalty' && !isFromBasket) setTimeout(() => currentScreen.navigate('loyalty'));
  return outcome === 'joined';
}

/** The first invitation, or a reminder of it; nothing while none is due. */
async function findDueState(): Promise<JoinState | undefined> {
  const [state, shownAt] = await Promise.all([joinMemory.getState(), joinMemory.getShownAt()]);
  if (state === Shown.DontEnrollRequest || Date.now() - shownAt < PAUSE_MS) return undefined;
  return shownAt ? Shown.RemindingDisplay : Shown.Display;
}

/**
 * Invites shoppers to the loyalty programme, at most once a month. A newly confirmed number may have belonged to
 * somebody else, so earlier answers are forgotten then. Resolves when the shopper has finished.
 */
export async function offerMembership(
  navigation: AppNavigation,
  { isNumberNew = false, isFromBasket = false } = {},
): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  try {
    if (isNumberNew) await joinMemory.forget();
    const state = await findDueState();
    if (!state) return;
    const member = await withTimeout(TIMEOUT_MS, lookUpOwnNumber());
    // The shopper may have left the page meanwhile.
    if (!member || !POP_UPS[member.accountEnquiryResult] || hasShopperChanged() || !navigation.isFocused())
      return;
    await Promise.all([joinMemory.setShown(), joinMemory.setState(state)]);
    await openJoinPopUp(navigation, member, { state, isFromBasket });
  } catch (error) {
    Logger.info('The invitation to the loyalty programme failed', messageOf(error));
  }
}
