import { useEffect, useState } from 'react';
import { z } from 'zod';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { reasonForShopper } from '@/api/messageForShopper';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { useFormProps } from '@/components/form/useFormProps';
import { SheetPage } from '@/components/modal/SheetPage';
import { Text } from '@/components/text/Text';
import { internationalNumber } from '@/features/loyalty/services/confirmNumber';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { leftToRight } from '@/utils/leftToRight';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { ActivationOrigin } from './activationSteps';
import { reportStep } from './reportStep';
import type { SheetProps } from './useActivation';

const { t: translate } = I18nService;
const purpose = OtpOriginSource.OTHER;
const schema = () => z.object({ mobileNumber: fieldRules.mobileNumber() });

/** Text about a refused request or code; empty when it was accepted. */
function problemOf(answer: CodeResult, expected: 'sent' | 'verified'): string {
  const outcome = outcomeOf(answer);
  if (outcome === expected) return '';
  if (outcome === 'number in use') return translate('ovantiPayWallet:numberTaken');
  return codeRefusalText(answer) || translate('common:genericError');
}

/** Asks for a mobile number, which becomes the account's once its code is right. */
export function OPWEnterMobilePopUp({
  origin,
  membership,
  lookUpAgain,
  continueWithNumber,
  onClose,
}: SheetProps) {
  const { t } = useTranslation();
  /** The number replaces the account's present one, whose membership the shopper has seen. */
  const isReplacement = membership !== undefined;
  useEffect(() => {
    reportStep(origin, isReplacement ? 'enter_mobile_screen_from_existing' : 'mobile_number_screen_viewed');
  }, [origin, isReplacement]);
  const [sentCode, setSentCode] = useState<{ mobileNumber: string; resendAfter?: number }>();
  const form = useFormProps({
    initialValues: { mobileNumber: isReplacement ? '' : PhoneNumberUtils.numberHere(internationalNumber()) },
    validate: FormUtils.validate(schema),
    async onSubmit({ mobileNumber }, formProps) {
      try {
        const answer = await AuthService.sendCode({ mobileNumber, purpose });
        const problem = problemOf(answer, 'sent');
        if (problem) formProps.setFieldError('mobileNumber', problem);
        else setSentCode({ mobileNumber, resendAfter: answer.resendExpiryCounterInSeconds });
      } catch (error) {
        formProps.setFieldError('mobileNumber', reasonForShopper(error));
      }
    },
  });
  if (sentCode) {
    return (
      <EnterCode
        {...sentCode}
        origin={origin}
        onBack={() => setSentCode(undefined)}
        onClose={onClose}
        onRight={() => continueWithNumber(membership)}
      />
    );
  }
  return (
    <SheetPage
      title={t(isReplacement ? 'ovantiPayWallet:enterMobileTitle' : 'ovantiPayWallet:activateOvantiPay')}
      text={t(isReplacement ? 'ovantiPayWallet:almostThereDesc' : 'ovantiPayWallet:shareMobile')}
      onBack={isReplacement ? lookUpAgain : undefined}
      onClose={onClose}
    >
      {!isReplacement && <Text type="small">{t('ovantiPayWallet:shareMobileDesc')}</Text>}
      <MobileNumberField formProps={form} name="mobileNumber" testID="txtWalletNumber" />
      <FormButton formProps={form} title={t('ovantiPayWallet:sendCode')} testIdButton="btnSendWalletCode" />
    </SheetPage>
  );
}

interface CodeProps {
  origin: ActivationOrigin;
  mobileNumber: string;
  resendAfter?: number;
  onBack: () => void;
  onClose: () => void;
  onRight: () => unknown;
}

const MOST_SECONDS = 59;
const limitResendDelay = (seconds = 30): number => Math.min(MOST_SECONDS, seconds);

function EnterCode({ origin, mobileNumber, resendAfter, onBack, onClose, onRight }: CodeProps) {
  const { t } = useTranslation();
  const entry = useCodeEntry({
    resendAfter: limitResendDelay(resendAfter),
    async check(code) {
      const answer = await AuthService.checkCode({ mobileNumber, purpose }, code);
      const text = problemOf(answer, 'verified');
      if (!text) reportStep(origin, 'correct_otp');
      else if (outcomeOf(answer) === 'refused') reportStep(origin, 'wrong_otp');
      if (text) return { text };
      await onRight();
      return undefined;
    },
    async resend() {
      const answer = await AuthService.sendCode({ mobileNumber, purpose });
      const problem = problemOf(answer, 'sent');
      if (problem) throw new ErrorForShopper(problem);
      return limitResendDelay(answer.resendExpiryCounterInSeconds);
    },
  });
  return (
    <SheetPage title={t('ovantiPayWallet:enterCodeTitle')} onBack={onBack} onClose={onClose}>
      <Text>
        {t('ovantiPayWallet:sentCode1')} <Text textType="bold">{leftToRight(mobileNumber)}</Text>
      </Text>
      <CodeEntry entry={entry} title={t('common:verify')} />
    </SheetPage>
  );
}
