import { Button } from '@/components/button/Button';
import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { SheetPage } from '@/components/modal/SheetPage';
import { FoundCard } from '@/features/loyalty/components/FoundCard';
import { ProgrammeTerms } from '@/features/loyalty/components/ProgrammeTerms';
import { LoyaltyGateway } from '@/features/loyalty/services/LoyaltyGateway';
import { useTranslation } from '@/i18n/useTranslation';
import type { Activation } from './useActivation';

interface Props {
  activation: Activation;
  onClose: () => void;
}

/** The membership of the shopper's number: take it, or begin a new one. */
export function ConfirmOvantiAccountModal({ activation, onClose }: Props) {
  const { t } = useTranslation();
  const { found, isBusy, link, show } = activation;
  return (
    <SheetPage
      title={t('myAccount:weFoundOvantiAccount')}
      text={t('ovantiPayWallet:confirmAccountText')}
      onClose={onClose}
    >
      <FoundCard holder={found?.displayName} cardNumber={found?.cardNumber} />
      <Button
        title={t('ovantiPayWallet:linkAndActivate')}
        viewClassName="checkout:ctaButton"
        isBusy={isBusy}
        onPress={() => link(found)}
        testIdButton="btnLinkAndActivate"
      />
      <Button
        type="ghost"
        title={t('myAccount:createOvantiAccount')}
        disabled={isBusy}
        onPress={() => show('newNumber')}
        testIdButton="btnCreateInstead"
      />
      <ProgrammeTerms label="myAccount:linkOvantiTnC" onOpen={onClose} />
    </SheetPage>
  );
}

const RESEND_AFTER = 59;

/** The programme's own code proves that the membership is the shopper's. */
export function OvantiAccountOtpForm({ activation: { show, claim }, onClose }: Props) {
  const { t } = useTranslation();
  const entry = useCodeEntry({
    length: LoyaltyGateway.codeLength,
    resendAfter: RESEND_AFTER,
    async check(code) {
      await LoyaltyGateway.checkCode('SMS', code);
      await claim();
      return undefined;
    },
    async resend() {
      await LoyaltyGateway.requestCode('SMS');
      return RESEND_AFTER;
    },
  });
  return (
    <SheetPage
      title={t('ovantiPayWallet:enterCodeTitle')}
      text={t('ovantiPayWallet:memberCodeText')}
      onBack={() => show('found')}
      onClose={onClose}
    >
      <CodeEntry entry={entry} title={t('common:verify')} />
    </SheetPage>
  );
}
