import { useEffect, useMemo, useState } from 'react';
import { reasonForShopper } from '@/api/messageForShopper';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { internationalNumber, isNumberConfirmed } from '@/features/loyalty/services/confirmNumber';
import { joinProgramme, runJoinStep } from '@/features/loyalty/services/joinProgramme';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import { type LookUp, type Member, NumberKind } from '@/features/loyalty/services/LoyaltyServiceTypes';
import { stepOf } from '@/features/loyalty/services/linkFlow';
import { isLinked } from '@/features/loyalty/services/memberChanges';
import { reloadMemberAndProfile } from '@/features/loyalty/services/reloadMemberAndProfile';
import { AuthService } from '@/features/session/services/AuthService';
import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { rememberShopperNow } from '@/store/shopperNow';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { WalletService } from '../services/WalletService';
import { NO_WALLET } from '../services/WalletServiceTypes';
import { type ActivationOrigin, type ActivationStep, resultStep, stepAfter } from './activationSteps';

const ASK_EVERY = 5000;

interface State {
  /** Undefined until the number has been looked up. */
  step?: ActivationStep;
  membership?: LookUp;
  problem?: string;
  /** The membership is still being made, or its wallet. */
  isPending: boolean;
}

const isVerified = ({ memberLinkingStatus }: Member): boolean =>
  memberLinkingStatus === Status.VerificationCompleted;

const isMember = async (): Promise<boolean> => isLinked(await LoyaltyService.loadMember());

/** The wallet may open some seconds after the membership that includes it. */
const isWalletOpen = async (): Promise<boolean> =>
  (await isMember()) && (await WalletService.balance()).isOvantiPay !== false;

/** Activates the wallet by linking or creating a membership, which includes it. */
export function useActivation(origin: ActivationOrigin, isOpen: boolean) {
  const [state, setState] = useState<State>({ isPending: false });
  /** One press at a time: two at once would link and start a wallet together. */
  const { isBusy, onPress: runBusy } = useBusyPress(async (run: () => Promise<void>) => {
    const hasShopperChanged = rememberShopperNow();
    try {
      await run();
    } catch (error) {
      if (!hasShopperChanged()) AlertHelper.showAlert('', reasonForShopper(error));
    }
  });

  const { findMembership, checkWallet, ...actionsOfSheets } = useMemo(() => {
    const ignoreEarlier = lateResponseGuard();
    const showStep = (step: ActivationStep, extraState: Partial<State> = {}) => {
      ignoreEarlier();
      setState((current) => ({ ...current, problem: undefined, ...extraState, step }));
    };

    async function finish(step: ActivationStep): Promise<void> {
      const isPending = !(await isWalletOpen().catch(() => false));
      reloadMemberAndProfile();
      showStep(step, { isPending });
    }

    /** A membership that can't be linked may be the shopper's own, created earlier or on another phone. */
    async function stepFor(membership: LookUp): Promise<ActivationStep> {
      const step = stepAfter(membership);
      if (step !== 'refused' || !(await isMember())) return step;
      // A member without a wallet needs customer care: nothing is left to activate here.
      if ((await WalletService.balance()).isOvantiPay === false) throw new Error(NO_WALLET);
      reloadMemberAndProfile();
      return 'done';
    }

    /** Creates a missing membership at once for shoppers who have agreed to its terms. */
    async function findMembership({ hasAgreed = false } = {}): Promise<void> {
      const number = internationalNumber();
      // An unconfirmed number may be somebody else's, whose membership is private.
      if (!number || !isNumberConfirmed()) {
        showStep('number');
        return;
      }
      const isCurrent = ignoreEarlier();
      try {
        const membership = await LoyaltyService.lookUp(number);
        const step = await stepFor(membership);
        // Another step is shown by now, whose back button needs the result.
        if (!isCurrent()) setState((current) => ({ ...current, membership }));
        else if (hasAgreed && step === 'ownNumber' && (await joinProgramme('create')))
          await finish(resultStep(origin));
        else showStep(step, { membership });
      } catch (error) {
        if (isCurrent()) showStep('refused', { problem: reasonForShopper(error) });
      }
    }

    return {
      /** Unlike `lookUpAgain`, runs while an earlier press is still under way. */
      findMembership,
      async checkWallet() {
        if (!(await isWalletOpen())) return;
        reloadMemberAndProfile();
        setState((current) => ({ ...current, isPending: false }));
      },
      showStep,
      lookUpAgain: () => runBusy(() => findMembership()),
      createMembership: () =>
        runBusy(async () => {
          if (await joinProgramme('create')) await finish(resultStep(origin));
          else await findMembership();
        }),
      linkMembership: () =>
        runBusy(async () => {
          if (!isHybris) {
            // At Broadleaf the programme itself sends the member a code.
            const link = () => LoyaltyService.link(NumberKind.mobile, internationalNumber());
            const { memberLinkingStatus } = await runJoinStep(link, (member) => stepOf(member) === 'code');
            // A second code would make the one that was just sent useless.
            const isCodeSent = memberLinkingStatus === Status.VerificationPending;
            if (!isCodeSent) await LoyaltyService.requestCode('SMS');
            showStep('code');
            return;
          }
          await joinProgramme('link');
          await finish('done');
        }),
      /**
       * Links the found membership. A code works only once, so a retry after a failed claim accepts the earlier check.
       */
      async claimMembership(code: string) {
        await runJoinStep(async () => {
          await runJoinStep(() => LoyaltyService.checkCode('SMS', code), isVerified);
          await LoyaltyService.claimVerified();
        });
        await finish('done');
      },
      /** A new number may belong to a member already. The sheets of the former number have shown the terms, if it had any. */
      continueWithNumber: (formerLookUp?: LookUp) =>
        runBusy(async () => {
          await AuthService.reloadProfile();
          await findMembership({ hasAgreed: stepAfter(formerLookUp) !== 'refused' });
        }),
    };
  }, [origin, runBusy]);

  useEffect(() => {
    if (!isOpen) return;
    setState({ isPending: false });
    findMembership();
  }, [isOpen, findMembership]);

  const isWaiting = isOpen && state.isPending;
  useEffect(() => {
    if (!isWaiting) return;
    const pollTimer = setInterval(() => checkWallet().catch(() => undefined), ASK_EVERY);
    return () => clearInterval(pollTimer);
  }, [isWaiting, checkWallet]);

  return { origin, ...state, isBusy, ...actionsOfSheets };
}

/** Props of the sheets, each of which shows one step and takes what it needs. */
export interface SheetProps extends ReturnType<typeof useActivation> {
  onClose: () => void;
}
