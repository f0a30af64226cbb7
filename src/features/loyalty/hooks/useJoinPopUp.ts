import { useEffect, useMemo, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { visitNow } from '@/store/visit';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { singleFlight } from '@/utils/singleFlight';
import { joinMemory, LoyaltyPopUpDisplayState as Shown } from '../services/joinMemory';
import { membershipChanged } from '../services/membershipChanged';
import type { JoinParams } from '../services/offerMembership';
import { orMember } from '../services/orMember';

interface Join {
  step: () => Promise<boolean>;
  label: string;
  success: TextKey;
  failure: TextKey;
  /** What analytics calls a success. */
  action: string;
}

const tell = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });

/** What one can do on an invitation to the programme. Each of them ends it, but for a failure. */
export function useJoinPopUp(event: string) {
  const navigation = useAppNavigation();
  const { lookupResponse, state = Shown.Display, onClosed } = useParams<JoinParams>();
  const [isBusy, setBusy] = useState(false);
  const leadsTo = useRef<'loyalty'>(undefined);
  const closed = useRef(onClosed);

  useEffect(() => {
    tell(event, GAActions.view, GALabel.na);
  }, [event]);
  // A swipe closes it without a press.
  useEffect(
    () => navigation.addListener('beforeRemove', () => closed.current?.(leadsTo.current)),
    [navigation],
  );

  const actions = useMemo(() => {
    const press = (label: string) => tell(event, GAActions.ctaClick, label);
    const leave = (label: string) => {
      press(label);
      navigation.goBack();
    };
    return {
      join: singleFlight(async ({ step, label, success, failure, action }: Join) => {
        const isOver = visitNow();
        press(label);
        setBusy(true);
        try {
          if (!(await orMember(step, () => true))) throw new Error(GALabel.ovantiCreateErrorGeneric);
          if (isOver()) return;
          membershipChanged();
          AlertHelper.showAlert('', I18nService.t(success));
          tell(GAEvents.loyaltySuccess, action, GALabel.na);
          navigation.goBack();
        } catch (error) {
          if (isOver()) return;
          AlertHelper.showAlert('', I18nService.t(failure));
          tell(GAEvents.loyaltyPopupError, GAActions.view, messageOf(error));
        } finally {
          setBusy(false);
        }
      }),
      skip: () => leave(GALabel.skip),
      later: () => leave(GALabel.remindLater),
      async stop() {
        await joinMemory.setState(Shown.DontEnrollRequest);
        leave(GALabel.dontEnroll);
      },
      async notMine() {
        await joinMemory.setNotMine();
        leadsTo.current = 'loyalty';
        leave(GALabel.notMyAccount);
      },
      onTerms: () => press(GALabel.termsAndConditions),
    };
  }, [event, navigation]);

  return { found: lookupResponse, isReminder: state === Shown.RemindingDisplay, isBusy, ...actions };
}
