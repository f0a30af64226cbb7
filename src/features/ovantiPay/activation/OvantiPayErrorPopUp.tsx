import { Button } from '@/components/button/Button';
import { SheetPage } from '@/components/modal/SheetPage';
import { useTranslation } from '@/i18n/useTranslation';
import { openContactPage } from '@/navigation/openMenuEntry';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { SheetProps } from './useActivation';

/** Explains why there is no wallet yet: the programme was not reached, or the number belongs to somebody else there. */
export function OvantiPayErrorPopUp({
  problem,
  membership,
  isBusy,
  lookUpAgain,
  showStep,
  onClose,
}: SheetProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isTaken = problem === undefined && membership !== undefined;
  const contactUs = () => {
    onClose();
    openContactPage(navigation);
  };
  return (
    <SheetPage
      title={t(isTaken ? 'myAccount:ovantiMobileNumberInUseTitle' : 'ovantiPayWallet:activationFailed')}
      text={isTaken ? t('myAccount:ovantiMobileNumberErrorAlreadyInUseDescription') : problem}
      onClose={onClose}
    >
      <Button
        title={t(isTaken ? 'ovantiPayWallet:useOtherNumber' : 'common:retry')}
        isBusy={isBusy}
        onPress={() => (isTaken ? showStep('number') : lookUpAgain())}
        testIdButton="btnTryAgain"
      />
      <Button type="ghost" title={t('myAccount:contactUs')} onPress={contactUs} testIdButton="btnContactUs" />
    </SheetPage>
  );
}
