import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reasonForShopper } from '@/api/messageForShopper';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { openContactPage } from '@/navigation/openMenuEntry';
import type { RouteKey } from '@/navigation/RouteKey';
import type { RouteParams } from '@/navigation/RouteParams';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';
import { singleFlight } from '@/utils/singleFlight';
import { createUnlessFound, runJoinStep } from '../services/joinProgramme';
import { LoyaltyService } from '../services/LoyaltyService';
import type { Member } from '../services/LoyaltyServiceTypes';
import type { LinkAction } from '../services/linkFailures';
import { afterRefusal, pageAfterStep, stepOf } from '../services/linkFlow';
import { type LinkPress, linkReports } from '../services/linkReports';
import { LoyaltyError } from '../services/loyaltyErrors';
import { reloadMemberAndProfile } from '../services/reloadMemberAndProfile';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';

const PAGES = {
  code: 'loyaltyOtp',
  claim: 'loyaltyClaim',
  error: 'loyaltyError',
  create: 'loyaltyCreate',
} as const;

/**
 * Links or creates a membership. The first page stays open, and the later steps replace each other above it. A press
 * rejects if the current page has to show the reason.
 */
export function useLinkFlow({ isStart = false } = {}) {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const loyalty = useSelector(LoyaltySelector.loyalty);
  const recordToLink = useSelector(LoyaltySelector.loyaltyToLink);
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const record = isStart ? loyalty : (recordToLink ?? loyalty);
  const [isBusy, setBusy] = useState(false);
  const latest = useLatest(record);

  const actions = useMemo(() => {
    const openPage = (page: keyof typeof PAGES, params: RouteParams['loyaltyError'] = {}) => {
      if (!isStart) navigation.replace(PAGES[page], params);
      // A shopper who has left the page finds the step on the first page later.
      else if (navigation.isFocused())
        navigation.navigate<RouteKey>('loyaltyStack', { screen: PAGES[page], params });
    };
    const returnToStart = () => {
      reloadMemberAndProfile();
      if (!isStart) navigation.goBack();
    };

    function continueFlow(answer: Member): void {
      const page = pageAfterStep(latest.current, answer);
      dispatch(LoyaltyActions.saveLoyaltyToLink(answer));
      if (page === 'code' || page === 'claim' || page === 'error') openPage(page);
      else if (page !== 'stay') returnToStart();
    }

    function handleRefusal(error: unknown, press: LinkPress): void {
      const refusal = error instanceof LoyaltyError ? error : undefined;
      linkReports.reportRefusal(latest.current, press, refusal?.reason ?? '');
      const reaction = refusal ? afterRefusal(refusal) : 'stay';
      if (reaction === 'explain') openPage('error', { error: refusal?.reason });
      if (reaction === 'start') {
        AlertHelper.showAlert('', reasonForShopper(error));
        returnToStart();
      }
      if (reaction === 'stay') throw error;
    }

    const runStep = singleFlight(
      async (press: LinkPress, step: () => Promise<Member>): Promise<void> => {
        const hasShopperChanged = rememberShopperNow();
        linkReports.reportPress(latest.current, press);
        const hasMoved = (member: Member, error: unknown): boolean => {
          const nextStep = stepOf(member);
          // This step is refused if an earlier try has made the shopper a member.
          if (error instanceof LoyaltyError) return nextStep === 'member';
          // A record from before the link leads back to the first page.
          return nextStep !== 'landing' && nextStep !== stepOf(latest.current);
        };
        setBusy(true);
        try {
          const answer = await runJoinStep(step, hasMoved);
          if (!hasShopperChanged()) continueFlow(answer);
        } catch (error) {
          if (!hasShopperChanged()) handleRefusal(error, press);
        } finally {
          setBusy(false);
        }
      },
      (press) => press,
    );

    /** Unlinks the number or card that was tried, so that the shopper can try another one. */
    const tryAnother = singleFlight(async () => {
      const hasShopperChanged = rememberShopperNow();
      setBusy(true);
      try {
        await LoyaltyService.unlink();
        if (hasShopperChanged()) return;
        dispatch(LoyaltyActions.saveLoyaltyToLink(null));
        returnToStart();
      } catch {
        if (!hasShopperChanged())
          AlertHelper.showAlert('', I18nService.t('myAccount:loyaltyErrorUnlinkFailed'));
      } finally {
        setBusy(false);
      }
    });

    const createMembership = () =>
      runStep('createAccount', () => createUnlessFound(LoyaltyService.createNow)).catch(
        AlertHelper.showAlert,
      );

    /** Needs a confirmed number. */
    function startCreation(): unknown {
      const { verifiedUser, accountEnquiryStatus } = latest.current ?? {};
      const isTaken = accountEnquiryStatus === AccountEnquiryStatus.LinkedAccount;
      if (verifiedUser && !isTaken) return createMembership();
      linkReports.reportPress(latest.current, 'createAccount');
      return openPage(verifiedUser ? 'error' : 'create');
    }

    const linkActions: Record<LinkAction | 'help', () => unknown> = {
      contactUs: () => openContactPage(navigation),
      help: () => openContactPage(navigation),
      tryAnotherCard: tryAnother,
      tryAnotherNumber: tryAnother,
      createAccount: startCreation,
      goBack: () => navigation.navigate('myAccountStack', { screen: 'myAccount' }),
    };
    return {
      runStep,
      createMembership,
      runAction(action: keyof typeof linkActions) {
        if (action !== 'createAccount') linkReports.reportPress(latest.current, action);
        return linkActions[action]();
      },
    };
  }, [dispatch, navigation, isStart, latest]);

  return { record, isBusy, isSignedIn, ...actions };
}

export type LinkFlow = ReturnType<typeof useLinkFlow>;
