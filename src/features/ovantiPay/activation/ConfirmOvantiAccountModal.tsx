import { Button } from '@/components/button/Button';
import { SheetPage } from '@/components/modal/SheetPage';
import { FoundCard } from '@/features/loyalty/components/FoundCard';
import { ProgrammeTerms } from '@/features/loyalty/components/ProgrammeTerms';
import { useTranslation } from '@/i18n/useTranslation';
import type { SheetProps } from './useActivation';

/** Offers to link the membership of the shopper's number or to create a new one. */
export function ConfirmOvantiAccountModal({
  membership,
  isBusy,
  linkMembership,
  showStep,
  onClose,
}: SheetProps) {
  const { t } = useTranslation();
  return (
    <SheetPage
      title={t('myAccount:weFoundOvantiAccount')}
      text={t('ovantiPayWallet:confirmAccountText')}
      onClose={onClose}
    >
      <FoundCard holder={membership?.displayName} cardNumber={membership?.cardNumber} />
      <Button
        title={t('ovantiPayWallet:linkAndActivate')}
        isBusy={isBusy}
        onPress={linkMembership}
        testIdButton="btnLinkAndActivate"
      />
      <Button
        type="ghost"
        title={t('myAccount:createOvantiAccount')}
        disabled={isBusy}
        onPress={() => showStep('newNumber')}
        testIdButton="btnCreateInstead"
      />
      <ProgrammeTerms label="myAccount:linkOvantiTnC" onOpen={onClose} />
    </SheetPage>
  );
}
