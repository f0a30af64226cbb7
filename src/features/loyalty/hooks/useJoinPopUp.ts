import { useEffect, useMemo, useRef } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { report } from '@/features/analytics/services/report';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { joinMemory, LoyaltyPopUpDisplayState as Shown } from '../services/joinMemory';
import type { JoinWay } from '../services/joinProgramme';
import type { JoinOutcome, JoinParams } from '../services/offerMembership';
import { useJoin } from './useJoin';

const WAYS: Record<JoinWay, { label: string; action: string; success: TextKey }> = {
  link: {
    label: GALabel.linkAccount,
    action: GAActions.popupLink,
    success: 'myAccount:ovantiPopupLinkAccountSuccess',
  },
  create: {
    label: GALabel.labelCreateNew,
    action: GAActions.createNew,
    success: 'myAccount:ovantiPopupCreateAccountSuccess',
  },
};

/** Actions of the invitation pop-ups. Each closes the pop-up unless it fails. */
export function useJoinPopUp(event: string) {
  const navigation = useAppNavigation();
  const { lookupResponse, state = Shown.Display, onClosed } = useParams<JoinParams>();
  const { isBusy, join } = useJoin();
  const outcome = useRef<JoinOutcome>(undefined);
  const closed = useRef(onClosed);

  useEffect(() => {
    report(event, GAActions.view, GALabel.na);
  }, [event]);
  // A swipe closes it without a press.
  useEffect(
    () => navigation.addListener('beforeRemove', () => closed.current?.(outcome.current)),
    [navigation],
  );

  const actions = useMemo(() => {
    const reportPress = (label: string) => report(event, GAActions.ctaClick, label);
    const closePopUp = (label: string) => {
      reportPress(label);
      navigation.goBack();
    };
    return {
      async join(way: JoinWay) {
        const { label, action, success } = WAYS[way];
        reportPress(label);
        const { isMember, reason } = await join(way);
        if (reason !== undefined) report(GAEvents.loyaltyPopupError, GAActions.view, reason);
        if (!isMember) return;
        outcome.current = 'joined';
        AlertHelper.showAlert('', I18nService.t(success));
        report(GAEvents.loyaltySuccess, action, GALabel.na);
        navigation.goBack();
      },
      skip: () => closePopUp(GALabel.skip),
      later: () => closePopUp(GALabel.remindLater),
      async stop() {
        await joinMemory.setState(Shown.DontEnrollRequest);
        closePopUp(GALabel.dontEnroll);
      },
      async notMine() {
        await joinMemory.setNotMine();
        outcome.current = 'loyalty';
        closePopUp(GALabel.notMyAccount);
      },
      onTerms: () => reportPress(GALabel.termsAndConditions),
    };
  }, [event, navigation, join]);

  return { membership: lookupResponse, isReminder: state === Shown.RemindingDisplay, isBusy, ...actions };
}
