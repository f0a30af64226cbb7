import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { SessionChanged } from '@/features/session/services/sessionChanges';
import { EMAIL_MISSING } from '@/features/session/socialIdentity';
import { I18nService } from '@/i18n/I18nService';
import { SocialSignInError } from '@/platform/SocialSignInTypes';
import type { SignInType, TokenRecord } from '@/storage/tokenStorage';
import { messageOf } from '@/store/request';

const { t } = I18nService;

interface Handlers {
  enter: (token: TokenRecord, type: SignInType) => Promise<void>;
  onFailure: (error: unknown) => void;
}

/** The shopper has closed the dialog, or the page behind it. */
const isCancelled = (error: unknown) =>
  error instanceof SessionChanged || (error instanceof SocialSignInError && error.code === 'CANCELED');

/** Signs in with the account of another service. */
export function useSocialSignIn({ enter, onFailure }: Handlers) {
  const { isBusy, onPress: enterWith } = useBusyPress(async (type: 'facebook' | 'apple') => {
    try {
      const { signInWithApple, signInWithFacebook } = AuthService;
      const signIn = type === 'apple' ? signInWithApple : signInWithFacebook;
      await enter(await signIn(), type);
    } catch (error) {
      if (isCancelled(error)) return;
      const isWithoutEmail = messageOf(error) === EMAIL_MISSING;
      AlertHelper.showAlert('', t(isWithoutEmail ? 'myAccount:socialWithoutEmail' : 'common:genericError'));
      onFailure(error);
    }
  });
  return {
    isLoading: isBusy,
    onFacebookPress: () => enterWith('facebook'),
    onApplePress: () => enterWith('apple'),
  };
}
