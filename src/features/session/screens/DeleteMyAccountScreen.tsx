/*
 * Connects the form for deleting an account with the calls that carry it out. The form hands over
 * password and reason; the account is then deleted, the session ended, a message shown and the
 * navigation stack emptied down to its first page.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { deleteSuccessMessage } from '@/utils/AppConstants';
import { AuthScreen } from '../components/AuthScreen';
import { DeleteMyAccountView } from '../components/DeleteMyAccountView';
import { AuthGateway } from '../services/AuthGateway';
import { HybrisAuthenticationService } from '../services/HybrisAuthenticationService';

/** The end of an account. The settings let only those in whose account may end now. */
export function DeleteMyAccountScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  async function deleteAccount(password: string, reasonCode: string): Promise<void> {
    // A failure here rejects the promise that the form receives, and skips the steps below: the
    // shopper stays signed in and on this page.
    await HybrisAuthenticationService.deleteAccount(password, reasonCode);
    await AuthGateway.signOut();
    AlertHelper.success({ message: deleteSuccessMessage[LocaleService.current().language] });
    navigation.popToTop();
  }

  return (
    <AuthScreen title={t('screenTitle:deleteMyAccount')} navigation={navigation} onClose={navigation.goBack}>
      <DeleteMyAccountView onDelete={deleteAccount} />
    </AuthScreen>
  );
}
