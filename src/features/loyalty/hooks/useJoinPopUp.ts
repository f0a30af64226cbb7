import { useEffect, useRef } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { report } from '@/features/analytics/services/report';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { joinMemory, LoyaltyPopUpDisplayState as Shown } from '../services/joinMemory';
import type { JoinWay } from '../services/joinProgramme';
import type { JoinOutcome } from '../services/offerMembership';
import { useJoin } from './useJoin';

const WAYS: Record<JoinWay, { label: string; action: string; success: TextKey }> = {
  link: {
    label: 'link_account',
    action: 'popup_link',
    success: 'myAccount:ovantiPopupLinkAccountSuccess',
  },
  create: {
    label: 'label_create_new',
    action: 'create_new',
    success: 'myAccount:ovantiPopupCreateAccountSuccess',
  },
};

/** Actions of the invitation pop-ups. Each closes the pop-up unless it fails. */
export function useJoinPopUp(event: string) {
  const navigation = useAppNavigation();
  const { lookupResponse, state = Shown.Display, onClosed } = useParams<'ovantiPopupAccountFoundScreen'>();
  const { isBusy, join } = useJoin();
  const outcome = useRef<JoinOutcome>(undefined);
  const closed = useRef(onClosed);

  useEffect(() => {
    report(event, 'view', 'na');
  }, [event]);
  // A swipe closes it without a press.
  useEffect(
    () => navigation.addListener('beforeRemove', () => closed.current?.(outcome.current)),
    [navigation],
  );

  const reportPress = (label: string) => report(event, 'cta_click', label);
  const closePopUp = (label: string) => {
    reportPress(label);
    navigation.goBack();
  };
  return {
    membership: lookupResponse,
    isReminder: state === Shown.RemindingDisplay,
    isBusy,
    async join(way: JoinWay) {
      const { label, action, success } = WAYS[way];
      reportPress(label);
      const { isMember, reason } = await join(way);
      if (reason !== undefined) report('loyalty_popup_error', 'view', reason);
      if (!isMember) return;
      outcome.current = 'joined';
      AlertHelper.showAlert('', I18nService.t(success));
      report('loyalty_success', action, 'na');
      navigation.goBack();
    },
    skip: () => closePopUp('skip'),
    later: () => closePopUp('remind_later'),
    async stop() {
      await joinMemory.setState(Shown.DontEnrollRequest);
      closePopUp('dont_enroll');
    },
    async notMine() {
      await joinMemory.setNotMine();
      outcome.current = 'loyalty';
      closePopUp('not_my_account');
    },
    onTerms: () => reportPress('terms_and_conditions'),
  };
}
