import { useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { shownReason } from '@/api/shownError';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoyaltyGateway } from '@/features/loyalty/services/LoyaltyGateway';
import { type LookUp, NumberKind } from '@/features/loyalty/services/LoyaltyGatewayTypes';
import { membershipChanged } from '@/features/loyalty/services/membershipChanged';
import { orMember } from '@/features/loyalty/services/orMember';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { latestOnly } from '@/utils/latestOnly';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { singleFlight } from '@/utils/singleFlight';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { type ActivationOrigin, type ActivationStep, resultStep, stepAfter } from './activationSteps';

const { t } = I18nService;

const ASK_EVERY = 5000;
const DELAYED_AFTER = 30_000;

interface State {
  /** None until the programme has said who the shopper is. */
  step?: ActivationStep;
  found?: LookUp;
  problem?: string;
  /** To be proved, as it stands in the account. */
  unproved?: string;
  /** The membership is still being made. */
  isPending: boolean;
}

const profile = () => UserSelector.getUserProfile(StoreProviderService.getStore().getState());

/** With its dialling code; empty where the account has none. */
function ownNumber(): string {
  const number = profile()?.mobileNumber ?? '';
  return number && PhoneNumberUtils.addIsdCodeTo(number, LocaleService.current().isdCode);
}

const isThere = async (): Promise<boolean> => {
  const { memberLinkingStatus } = await LoyaltyGateway.member();
  return memberLinkingStatus === Status.Linked || memberLinkingStatus === Status.JustLinked;
};

/** The way to a wallet: a membership is linked or begun, and the wallet comes with it. */
export function useActivation(origin: ActivationOrigin, isOpen: boolean) {
  const dispatch = useDispatch();
  const [state, setState] = useState<State>({ isPending: false });
  const [isBusy, setBusy] = useState(false);
  const latest = useLatest({ isOpen, origin });

  const actions = useMemo(() => {
    const beginStep = latestOnly();
    const show = (step: ActivationStep, more: Partial<State> = {}) => {
      beginStep();
      setState((current) => ({ ...current, problem: undefined, unproved: undefined, ...more, step }));
    };

    /** One press at a time: two would link and begin at once. */
    const during = singleFlight(async (run: () => Promise<void>) => {
      const isOver = visitNow();
      setBusy(true);
      try {
        await run();
      } catch (error) {
        if (!isOver()) AlertHelper.showAlert('', shownReason(error));
      } finally {
        setBusy(false);
      }
    });

    function refresh(): void {
      membershipChanged();
      dispatch(OvantiPayActions.getOvantiPayBalance());
    }

    async function find(): Promise<void> {
      const number = ownNumber();
      if (!number) {
        show('number');
        return;
      }
      const isCurrent = beginStep();
      try {
        const found = await LoyaltyGateway.lookUp(number);
        if (isCurrent()) show(stepAfter(found), { found });
        // A link from before the sheet was closed has led further, and may lead back here.
        else setState((current) => ({ ...current, found }));
      } catch (error) {
        if (isCurrent()) show('refused', { problem: shownReason(error) });
      }
    }

    async function begin(): Promise<void> {
      if (!(await orMember(LoyaltyGateway.begin, () => true)))
        throw new Error(t('myAccount:loyaltyErrorCreateDefault'));
      const isPending = !(await isThere().catch(() => false));
      refresh();
      show(resultStep(latest.current.origin, false), { isPending });
    }

    return {
      show,
      /** For a sheet that opens: a press from before it was closed may still be under way. */
      find,
      lookUp: () => during(find),
      /** The programme takes nobody in with a number that was only typed. */
      begin: () =>
        during(async () => {
          if (profile()?.isNumberProved) await begin();
          else show('number', { unproved: ownNumber() });
        }),
      link: () =>
        during(async () => {
          if (!isHybris) {
            // There the programme itself asks its member for a code.
            await LoyaltyGateway.link(NumberKind.mobile, ownNumber());
            await LoyaltyGateway.requestCode('SMS');
            show('code');
            return;
          }
          if (!(await orMember(LoyaltyGateway.claimFound, () => true)))
            throw new Error(t('myAccount:ovantiPopupLinkAccountError'));
          refresh();
          show('done', { isPending: false });
        }),
      /** The code was right: what was found becomes the shopper's. */
      async claim() {
        await orMember(LoyaltyGateway.claim, (member) => member);
        refresh();
        show('done', { isPending: false });
      },
      /** A new number may belong to a member already; without one the membership begins with it. */
      proved: () =>
        during(async () => {
          try {
            await AuthGateway.profile();
            const found = await LoyaltyGateway.lookUp(ownNumber());
            const step = stepAfter(found);
            if (step === 'ownNumber') await begin();
            else show(step, { found });
          } catch (error) {
            // The code is used up: it goes on from the number that the account has now.
            show('refused', { problem: shownReason(error) });
          }
        }),
      async askAgain() {
        if (!(await isThere())) return;
        refresh();
        setState((current) => ({ ...current, isPending: false }));
      },
    };
  }, [dispatch, latest]);

  useEffect(() => {
    if (!isOpen) return;
    setState({ isPending: false });
    actions.find();
  }, [isOpen, actions]);

  const { step, isPending } = state;
  const waits = isOpen && isPending;
  useEffect(() => {
    if (!waits) return;
    const asking = setInterval(() => actions.askAgain().catch(() => undefined), ASK_EVERY);
    return () => clearInterval(asking);
  }, [waits, actions]);
  const isWatched = waits && step === 'creating';
  useEffect(() => {
    if (!isWatched) return;
    const giveUp = setTimeout(() => actions.show('delayed'), DELAYED_AFTER);
    return () => clearTimeout(giveUp);
  }, [isWatched, actions]);

  return { ...state, isBusy, ...actions };
}

export type Activation = ReturnType<typeof useActivation>;
