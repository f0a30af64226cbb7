import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { useTranslation } from '@/i18n/useTranslation';
import type { ActivationOrigin, ActivationStep } from './activationSteps';
import { ConfirmOvantiAccountModal } from './ConfirmOvantiAccountModal';
import { CreateOvantiAccountModal, OPWActivateWithEcomNumber } from './NewMembership';
import { OPWEnterMobilePopUp } from './OPWEnterMobilePopUp';
import { OvantiAccountOtpForm } from './OvantiAccountOtpForm';
import { OvantiPayErrorPopUp } from './OvantiPayErrorPopUp';
import { OvantiPayCongratsModal, OvantiPayCreationStatusModal } from './results';
import { type SheetProps, useActivation } from './useActivation';

interface Props {
  isVisible: boolean;
  origin?: ActivationOrigin;
  onDismiss: () => void;
  /** Called once when the shopper closes the sheet of a successful activation. */
  onSuccess?: () => void;
}

const SHEETS: Record<ActivationStep, (props: SheetProps) => React.ReactNode> = {
  number: OPWEnterMobilePopUp,
  ownNumber: OPWActivateWithEcomNumber,
  found: ConfirmOvantiAccountModal,
  newNumber: CreateOvantiAccountModal,
  code: OvantiAccountOtpForm,
  refused: OvantiPayErrorPopUp,
  creating: OvantiPayCreationStatusModal,
  done: OvantiPayCongratsModal,
};

/** Activates the shopper's wallet in a series of sheets over any screen. */
export function OvantiPayWalletActivateModal({ isVisible, origin = 'wallet', onDismiss, onSuccess }: Props) {
  const { t } = useTranslation();
  const activation = useActivation(origin, isVisible);
  const { step } = activation;
  const Sheet = step && SHEETS[step];
  const close = () => {
    onDismiss();
    if (step === 'done' || step === 'creating') onSuccess?.();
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
      content={Sheet && <Sheet {...activation} onClose={close} />}
    />
  );
}
