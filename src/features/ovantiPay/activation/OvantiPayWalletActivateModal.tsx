import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { useTranslation } from '@/i18n/useTranslation';
import { openContactPage } from '@/navigation/openMenuNode';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { ActivationOrigin, ActivationStep } from './activationSteps';
import { ConfirmOvantiAccountModal } from './ConfirmOvantiAccountModal';
import { CreateOvantiAccountModal, OPWActivateWithEcomNumber } from './NewMembership';
import { OPWEnterMobilePopUp } from './OPWEnterMobilePopUp';
import { OvantiAccountOtpForm } from './OvantiAccountOtpForm';
import { OvantiPayErrorPopUp } from './OvantiPayErrorPopUp';
import { OvantiPayCongratsModal, OvantiPayCreationStatusModal } from './results';
import { useActivation } from './useActivation';

interface Props {
  isVisible: boolean;
  origin?: ActivationOrigin;
  onDismiss: () => void;
  /** Called once when the shopper closes the sheet of a successful activation. */
  onSuccess?: () => void;
  onViewWallet: () => void;
}

const RESULTS: (ActivationStep | undefined)[] = ['done', 'creating'];

/** Activates the shopper's wallet in a series of sheets over any screen. */
export function OvantiPayWalletActivateModal({
  isVisible,
  origin = 'wallet',
  onDismiss,
  onSuccess,
  onViewWallet,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const activation = useActivation(origin, isVisible);
  const { step } = activation;

  const close = () => {
    onDismiss();
    if (RESULTS.includes(step)) onSuccess?.();
  };
  const leaveFor = (open: () => void) => () => {
    close();
    open();
  };
  const sheet = { activation, onClose: close };
  const sheets: Record<ActivationStep, () => React.ReactNode> = {
    number: () => <OPWEnterMobilePopUp {...sheet} origin={origin} />,
    ownNumber: () => <OPWActivateWithEcomNumber {...sheet} />,
    found: () => <ConfirmOvantiAccountModal {...sheet} />,
    newNumber: () => <CreateOvantiAccountModal {...sheet} />,
    code: () => <OvantiAccountOtpForm {...sheet} />,
    refused: () => (
      <OvantiPayErrorPopUp {...sheet} onContactUsPress={leaveFor(() => openContactPage(navigation))} />
    ),
    creating: () => <OvantiPayCreationStatusModal {...sheet} />,
    done: () => <OvantiPayCongratsModal {...sheet} onViewWalletPress={leaveFor(onViewWallet)} />,
  };
  if (isVisible && !step) return <LoadingSpinner visible />;
  return (
    <BottomSheetModal
      isModalVisible={isVisible && step !== undefined}
      onCloseModal={close}
      // A press beside the sheet must not close it while a code is awaited.
      staysOpen={step === 'number' || step === 'code'}
      aria-label={t('ovantiPayWallet:activateOvantiPay')}
      testID="modalConfirmOvantiAccount"
      content={step && sheets[step]()}
    />
  );
}
