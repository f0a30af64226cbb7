/*
 * Lets a shopper confirm or drop the move of a mobile number that is already in use. The view
 * reports two presses: one runs `update`, the other `dismissScreen`, which the close button
 * shares. A successful update also leaves through `dismissScreen`, so the opener's callback is
 * called in one place. A failed update shows an alert and keeps the screen open for another try.
 */
import { useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { HybrisAuthenticationService as service } from '@/features/session/services/HybrisAuthenticationService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import {
  GACustomDimensionKey as Key,
  OtpStatus,
  GACustomDimensionValue as Value,
} from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { AuthScreen } from '../../components/AuthScreen';
import { MobileNumberInUseView } from './MobileNumberInUseView';

const { t } = I18nService;

interface Params {
  mobileNumber: string;
  isFromOvanti: boolean;
  onOvantiCallback: () => void;
  callback: () => void;
}

/** Moves a number that another account has to the shopper's own. */
export function MobileNumberInUseScreen() {
  const { t: translate } = useTranslation();
  const navigation = useAppNavigation();
  const { mobileNumber = '', isFromOvanti = false, onOvantiCallback, callback } = useParams<Params>();
  const [isLoading, setLoading] = useState(false);
  // A ref, because it has to hold at once, without waiting for a render. If the shopper closes the
  // screen while an update is running, the late `dismissScreen()` returns early and no callback is
  // called twice.
  const isLeft = useRef(false);

  function dismissScreen(): void {
    if (isLeft.current) return;
    isLeft.current = true;
    // Nobody waits for this request. A failure is just logged, and the shopper leaves either way.
    service
      .cancelDuplicateMobileNumberUpdate()
      .catch((error) => Logger.info('The number update was not cancelled', messageOf(error)));
    // One callback at most is called, and it takes over the navigation. `goBack()` is for openers
    // that gave none for their case.
    const next = isFromOvanti ? onOvantiCallback : callback;
    if (next) next();
    else navigation.goBack();
  }

  async function update(): Promise<void> {
    setLoading(true);
    try {
      const number = PhoneNumberUtils.addIsdCodeTo(mobileNumber, LocaleService.current().isdCode);
      const { status, loyaltyUpdate } = await service.confirmDuplicateMobileNumberUpdate(number);
      AnalyticsServiceHelper.setCustomDimension({ key: Key.phoneProfile, value: Value.yes });
      // An answer without an error can still be a refusal. The screen stays open then, and
      // `finally` ends the loading state despite the early return.
      if (status !== OtpStatus.COD_VERIFIED) {
        AlertHelper.showAlert('', t('common:genericError'));
        return;
      }
      const key = loyaltyUpdate
        ? 'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell'
        : 'myAccount:profileUpdated';
      AlertHelper.success({ message: t(key) });
      dismissScreen();
    } catch (error) {
      // `||` rather than `??`, so an empty message gives way to the general text too.
      AlertHelper.showAlert('', messageOf(error) || t('common:genericError'));
    } finally {
      setLoading(false);
    }
  }

  return (
    <AuthScreen
      title={translate('common:mobileNumberInUse')}
      navigation={navigation}
      onClose={dismissScreen}
      isLoading={isLoading}
    >
      <MobileNumberInUseView {...{ mobileNumber }} onUpdatePress={update} onCancelPress={dismissScreen} />
    </AuthScreen>
  );
}
