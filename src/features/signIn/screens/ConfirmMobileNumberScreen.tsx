import { AuthScreen } from '../components/AuthScreen';
import { ConfirmMobileNumberView } from '../components/ConfirmMobileNumberView';
import { useConfirmMobileNumber } from './useConfirmMobileNumber';

/** Adds, confirms or replaces a mobile number, or confirms a phone. */
export function ConfirmMobileNumberScreen() {
  const { title, isLoading, view, onCloseClick } = useConfirmMobileNumber();
  return (
    <AuthScreen title={title} onClose={onCloseClick} isLoading={isLoading}>
      <ConfirmMobileNumberView {...view} />
    </AuthScreen>
  );
}
