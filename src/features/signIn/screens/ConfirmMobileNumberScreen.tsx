import { AuthScreen } from '../components/AuthScreen';
import { ConfirmMobileNumberView } from '../components/ConfirmMobileNumberView';
import { useConfirmNumberScreen } from './useConfirmNumberScreen';

/** Adds, confirms or replaces a mobile number, or confirms a phone. */
export function ConfirmMobileNumberScreen() {
  const { title, isLoading, verification, onCloseClick } = useConfirmNumberScreen();
  return (
    <AuthScreen title={title} onClose={onCloseClick} isLoading={isLoading}>
      <ConfirmMobileNumberView verification={verification} />
    </AuthScreen>
  );
}
