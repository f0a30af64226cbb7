import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { useTranslation } from '@/i18n/useTranslation';
import { LoyaltyMemberLinkingStatus } from '@/models/Loyalty';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import { maskEmailAddress } from '@/utils/maskEmailAddress';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { checkOwnersCode } from '../services/checkOwnersCode';
import { LoyaltyService } from '../services/LoyaltyService';
import { LoyaltyError } from '../services/loyaltyErrors';
import { LinkStages } from './LinkStages';

const RESEND_AFTER_SECONDS = 59;

/** Asks for the code that was sent to the owner of the membership. */
export function LoyaltyOTPView({ flow }: { flow: LinkFlow }) {
  const { t } = useTranslation();
  const { record, runStep, runAction } = flow;
  const byMail = record?.loyaltyVerificationMode === 'EMAIL';
  const channel = byMail ? 'EMAIL' : 'SMS';
  // A shopper who returns to this step already has a code.
  const isFirst = useRef(record?.memberLinkingStatus !== LoyaltyMemberLinkingStatus.VerificationPending);
  const entry = useCodeEntry({
    length: LoyaltyService.codeLength,
    async check(code) {
      try {
        await runStep('verifyOTP', () => checkOwnersCode(channel, code));
      } catch (error) {
        if (error instanceof LoyaltyError) return { text: error.message };
        throw error;
      }
    },
    async resend() {
      const press = isFirst.current ? 'requestOTP' : 'resendOTP';
      isFirst.current = false;
      await runStep(press, () => LoyaltyService.requestCode(channel));
      return RESEND_AFTER_SECONDS;
    },
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the step asks once, when it opens.
  useEffect(() => {
    if (isFirst.current) entry.onResendPress();
  }, []);
  const isCard = record?.loyaltyLinkingMode === 'CARD';
  const number = record?.mobileNumber ?? '';
  // Hides the owner's number from a shopper who has typed a card number.
  const shownNumber = isCard ? number.replace(/\d(?=\d{2})/g, '•') : phoneText({ phoneNumber: number });
  const recipient = byMail ? maskEmailAddress(record?.emailId ?? '') : shownNumber;
  return (
    <View style={styles.card}>
      <LinkStages />
      <View style={styles.head}>
        <Text role="heading" type="medium" textType="bold" style={styles.middle}>
          {t('myAccount:proveMembershipTitle')}
        </Text>
        <Text isQuiet style={styles.middle}>
          {t(recipient ? 'myAccount:enterVerificationCode' : 'ovantiPayWallet:memberCodeText')}{' '}
          <Text textType="bold">{leftToRight(recipient)}</Text>
        </Text>
      </View>
      <CodeEntry entry={entry} title={t('common:verify')}>
        <Button
          type="link"
          size="small"
          title={t(isCard ? 'myAccount:tryAnotherCard' : 'myAccount:tryAnotherNumber')}
          onPress={() => runAction(isCard ? 'tryAnotherCard' : 'tryAnotherNumber')}
          testIdButton="btnTryAnother"
        />
      </CodeEntry>
    </View>
  );
}

const styles = createStyles(({ card }) => ({
  card: { ...card, gap: 20 },
  head: { gap: 6 },
  middle: { textAlign: 'center' },
}));
