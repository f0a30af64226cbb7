import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { SheetPage } from '@/components/modal/SheetPage';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import { useTranslation } from '@/i18n/useTranslation';
import type { SheetProps } from './useActivation';

const RESEND_AFTER = 59;

/** Asks for the code that the loyalty programme has sent to the member. */
export function OvantiAccountOtpForm({ showStep, claimMembership, onClose }: SheetProps) {
  const { t } = useTranslation();
  const entry = useCodeEntry({
    length: LoyaltyService.codeLength,
    resendAfter: RESEND_AFTER,
    async check(code) {
      await claimMembership(code);
      return undefined;
    },
    async resend() {
      await LoyaltyService.requestCode('SMS');
      return RESEND_AFTER;
    },
  });
  return (
    <SheetPage
      title={t('ovantiPayWallet:enterCodeTitle')}
      text={t('ovantiPayWallet:memberCodeText')}
      onBack={() => showStep('found')}
      onClose={onClose}
    >
      <CodeEntry entry={entry} title={t('common:verify')} />
    </SheetPage>
  );
}
