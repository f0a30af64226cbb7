import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { syncPushPermission } from '@/features/inbox/services/messagesMayCome';
import { offerMembership } from '@/features/loyalty/services/offerMembership';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import { attempt } from '@/features/session/state/attempt';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import type { SignInType, TokenRecord } from '@/storage/tokenStorage';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { MobileNumberViewMode } from '../components/MobileNumberViewMode';
import { authReports } from './authReports';
import { confirmNumberParams, nextVerification } from './nextVerification';
import type { Entry } from './reportStep';
import type { useAuthJourney } from './useAuthJourney';
import type { NumberParams } from './useConfirmNumberScreen';

const { t } = I18nService;
const { SIGN_IN, SIGN_UP } = OtpOriginSource;

/** Asks whether to confirm this phone now. Resolves when the shopper has answered. */
const askToVerifyPhone = (): Promise<boolean> =>
  new Promise((resolve) => {
    report('sign_in', 'view', 'device_auth_popup');
    AlertHelper.showAlert(
      t('myAccount:verifyDeviceTitle'),
      t('myAccount:verifyDeviceMessage'),
      { text: t('common:verify'), onPress: () => resolve(true) },
      { text: t('myAccount:notNow'), onPress: () => resolve(false) },
    );
  });

/** Begins the session, and continues with a verification where it is due. */
export function useSignInWithToken(entry: Entry, journey: ReturnType<typeof useAuthJourney>) {
  const { navigation, isFromBasket, moveOn, finish, hasLeft } = journey;

  const openVerification = (loginType: SignInType, params: NumberParams) =>
    moveOn('confirmMobileNumber', {
      otpOriginSource: entry === 'signIn' ? SIGN_IN : SIGN_UP,
      loginType,
      ...params,
    });

  /** A sign-up mostly includes the membership of the loyalty programme. */
  return async (token: TokenRecord, type: SignInType, hasJoined = entry === 'signUp'): Promise<void> => {
    const sessionStart = AuthService.enter(token, { basketLogin: isFromBasket });
    attempt('A step after the sign-in', () => sessionStart.then(syncPushPermission));
    // This shop doesn't wait for the profile.
    if (ConfigHelper.isConceptVoltari()) {
      finish('signed in');
      return;
    }
    await sessionStart;
    // The Hybris root's screens load the addresses when they need them.
    if (!isHybris) dispatch(UserActions.fetchUserAddresses(undefined));
    const state = getState();
    const profile = UserSelector.getUserProfile(state);
    if (profile) {
      const loginResponse = UserSelector.getLoginResponse(state);
      authReports.reportEntry({ entry, type, isFromBasket, profile, loginResponse });
    }
    // A shopper who has left the page is signed in, but asked nothing more.
    if (hasLeft()) return;

    const verification = nextVerification(entry, profile, isFromBasket);
    if (profile && verification === 'number') {
      openVerification(type, confirmNumberParams(profile, type));
    } else if (profile && verification === 'device' && (await askToVerifyPhone())) {
      const { mobileNumber } = profile;
      openVerification(type, { mobileNumber, viewMode: MobileNumberViewMode.VERIFY_DEVICE });
    } else {
      // Broadleaf invites only with a confirmed number.
      if (isHybris && !hasJoined) await offerMembership(navigation, { isFromBasket });
      finish('signed in');
    }
  };
}
