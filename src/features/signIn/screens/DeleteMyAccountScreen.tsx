import { useSelector } from 'react-redux';
import { throwIfRefused } from '@/api/readChangeOutcome';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { deleteAccount, loadDeletionReasons } from '@/features/session/services/deleteAccount';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { StorageService } from '@/storage/StorageService';
import { rememberShopperNow } from '@/store/shopperNow';
import { useOptionalData } from '@/store/useOptionalData';
import { deleteSuccessMessage } from '@/utils/constants/deleteAccount';
import { AuthScreen } from '../components/AuthScreen';
import { DeleteMyAccountView } from '../components/DeleteMyAccountView';

/** Deletes the account. The settings open it only for accounts that can be deleted now. */
export function DeleteMyAccountScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const profile = useSelector(UserSelector.getUserProfile);
  // The app's own list shows until the back end answers.
  const reasons = useOptionalData(loadDeletionReasons);
  const signInType = useOptionalData(StorageService.getSignInType);
  const choosePassword = () =>
    navigation.navigate('authStack', { screen: 'forgotPassword', params: { email: profile?.email } });

  async function deleteAndSignOut(password: string, reasonCode: string): Promise<void> {
    const hasShopperChanged = rememberShopperNow();
    throwIfRefused(await deleteAccount(password, reasonCode));
    // By now another shopper has signed in, whose account isn't deleted.
    if (hasShopperChanged()) return;
    await AuthService.signOut(true);
    AlertHelper.success({ message: deleteSuccessMessage[LocaleService.current().language] });
  }

  return (
    <AuthScreen title={t('screenTitle:deleteMyAccount')} onClose={navigation.goBack}>
      <DeleteMyAccountView
        reasons={reasons}
        onChoosePasswordPress={signInType && signInType !== 'email' ? choosePassword : undefined}
        onDelete={deleteAndSignOut}
      />
    </AuthScreen>
  );
}
