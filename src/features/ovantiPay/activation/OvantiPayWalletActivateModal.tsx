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

const RESULTS: (ActivationStep | undefined)[] = ['done', 'creating', 'delayed'];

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
  const { step, membership, isPending } = activation;

  const close = () => {
    onDismiss();
    if (RESULTS.includes(step)) onSuccess?.();
  };
  const leaveFor = (open: () => void) => () => {
    close();
    open();
  };
  const sheets: Record<ActivationStep, () => React.ReactNode> = {
    number: () => (
      <OPWEnterMobilePopUp
        origin={origin}
        useNewNumber={membership !== undefined}
        onBack={membership && (() => activation.lookUpAgain())}
        onClose={close}
        onVerifyOTPSuccess={activation.continueWithNumber}
      />
    ),
    ownNumber: () => <OPWActivateWithEcomNumber activation={activation} onClose={close} />,
    found: () => <ConfirmOvantiAccountModal activation={activation} onClose={close} />,
    newNumber: () => <CreateOvantiAccountModal activation={activation} onClose={close} />,
    code: () => <OvantiAccountOtpForm activation={activation} onClose={close} />,
    refused: () => (
      <OvantiPayErrorPopUp
        activation={activation}
        onClose={close}
        onContactUsPress={leaveFor(() => openContactPage(navigation))}
      />
    ),
    creating: () => <OvantiPayCreationStatusModal isInCreation={isPending} onClose={close} />,
    delayed: () => <OvantiPayCreationStatusModal isInCreation={isPending} isDelayed onClose={close} />,
    done: () => (
      <OvantiPayCongratsModal
        isInCreation={isPending}
        onClose={close}
        onViewWalletPress={leaveFor(onViewWallet)}
      />
    ),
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
