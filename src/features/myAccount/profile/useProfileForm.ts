import { useMemo } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { FormUtils } from '@/components/form/FormUtils';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { MobileNumberViewMode } from '@/features/signIn/components/MobileNumberViewMode';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { rememberShopperNow } from '@/store/shopperNow';
import { withTimeout } from '@/utils/withTimeout';
import { AccountService } from '../services/AccountService';
import { showFailureIfLeft } from '../showFailureIfLeft';
import { numberToConfirm, profileSchema, valuesOf } from './profileValues';
import { useProfileReload } from './useProfileReload';

const RESEND_AFTER_SECONDS = 60;
const TIMEOUT_MS = 5000;

/** Resolves once a running request for the profile has ended, and the form has its values. */
async function waitForProfile(): Promise<void> {
  const { getState, subscribe } = StoreProviderService.getStore();
  await new Promise<void>((resolve) => {
    const resolveWhenLoaded = () => {
      if (UserSelector.getUserProfileLoading(getState())) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribe(resolveWhenLoaded);
    resolveWhenLoaded();
  });
  await pause(0);
}

/** Saves the shopper's profile. A new number counts once its code has been entered. */
export function useProfileForm() {
  const navigation = useAppNavigation();
  useProfileReload();
  const profile = useSelector(UserSelector.getUserProfile);
  const initialValues = useMemo(() => valuesOf(profile), [profile]);

  function confirmNumber(mobileNumber: string): void {
    const params = {
      mobileNumber,
      viewMode: MobileNumberViewMode.VERIFY_MOBILE,
      otpOriginSource: OtpOriginSource.PROFILE,
      // The Broadleaf service has sent a code to the new number.
      resendAfter: isHybris ? undefined : RESEND_AFTER_SECONDS,
    };
    navigation.navigate('authStack', { screen: 'confirmMobileNumber', params });
  }

  return useFormProps({
    initialValues,
    validate: FormUtils.validate(profileSchema(profile)),
    // The whole record is sent, so it has to include the latest changes from other phones.
    untilFilled: () => withTimeout(TIMEOUT_MS, waitForProfile()).catch(() => {}),
    async onSubmit(values, form) {
      Keyboard.dismiss();
      const hasShopperChanged = rememberShopperNow();
      const { email: _, ...otherValues } = values;
      const mobileNumber = numberToConfirm(values, profile);
      const [firstName, lastName] = [values.firstName.trim(), values.lastName.trim()];
      try {
        await AccountService.save({ ...otherValues, firstName, lastName, mobileNumber });
        // The number must not be confirmed for another shopper's account.
        if (hasShopperChanged()) return;
        await LocalStorage.set(LocalStorageKeys.IS_EDITING_PROFILE, true);
        AuthService.reloadProfile();
      } catch (error) {
        if (showFailureIfLeft(navigation, hasShopperChanged, 'myAccount:profileNotSaved')) return;
        const field = AccountService.refusedField(error);
        if (field) form.setFieldError(field, I18nService.t('myAccount:validateNumericValue'));
        else FormUtils.handleFormError(error, form);
        return;
      }
      // A shopper who has left the page stays where they are, and can confirm the number later.
      const isHere = navigation.isFocused();
      if (isHere) navigation.goBack();
      if (isHere && mobileNumber) {
        confirmNumber(mobileNumber);
        return;
      }
      AlertHelper.success({
        message: I18nService.t('myAccount:profileSaved'),
        action: mobileNumber
          ? {
              title: I18nService.t('common:verify'),
              onPress: () => hasShopperChanged() || confirmNumber(mobileNumber),
            }
          : undefined,
      });
    },
  });
}
