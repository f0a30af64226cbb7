import { AuthScreen } from '../components/AuthScreen';
import { ConfirmMobileNumberView } from '../components/ConfirmMobileNumberView';
import { useConfirmMobileNumber } from './useConfirmMobileNumber';

/** Adds, proves or replaces a mobile number, or proves a phone. */
export function ConfirmMobileNumberScreen() {
  const { navigation, title, isLoading, view, onCloseClick } = useConfirmMobileNumber();
  return (
    <AuthScreen title={title} navigation={navigation} onClose={onCloseClick} isLoading={isLoading}>
      <ConfirmMobileNumberView {...view} />
    </AuthScreen>
  );
}
