import { useState } from 'react';
import { View } from 'react-native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { OtpStatus } from '@/utils/constants/account';
import { leftToRight } from '@/utils/leftToRight';
import { maskEmailAddress } from '@/utils/maskEmailAddress';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { MobileNumberOtpForm } from '../forms/MobileNumberOtpForm';
import type { CodeFormProps } from '../forms/useCodeForm';

interface Recipient {
  mobileNumber: string;
  /** The e-mail address that also got the code. */
  email?: string;
}

interface Props extends Recipient, Pick<CodeFormProps, 'isOrderConfirmed'> {
  orderId: string;
  /** Opens a guest's order. */
  guestToken?: string;
  isVerifyingPayment?: boolean;
  /** Texts about the delivery, before and after the confirmation. */
  deliveryText: string;
  confirmedText: string;
  onConfirmed: () => void;
}

/** Confirms an order that is paid on delivery, by the code that was sent with it. */
export function OrderCodeView({ isVerifyingPayment, confirmedText, onConfirmed, ...props }: Props) {
  const { t } = useTranslation();
  const [finalMessage, setFinalMessage] = useState<{ heading?: string; text?: string }>();

  function onAnswer(answer: CodeResult): void {
    const outcome = outcomeOf(answer);
    if (outcome === 'used up') setFinalMessage({ text: codeRefusalText(answer) });
    if (outcome !== 'verified') return;
    const isPaymentOpen =
      isVerifyingPayment || answer.status === OtpStatus.EWALLET_OTP_CONFIRMED_ON_VALIDATION_ORDER;
    setFinalMessage(
      isHybris && isPaymentOpen
        ? { heading: t('myAccount:mobileNumberVerifiedPaymentPending') }
        : { heading: t('myAccount:codOrderConfirmed'), text: confirmedText },
    );
    if (!isHybris) AlertHelper.success({ message: t('myAccount:codOrderConfirmed') });
    onConfirmed();
  }

  if (finalMessage) {
    const { heading, text } = finalMessage;
    return (
      <View style={styles.finalMessage} testID="otpResponse">
        {heading && (
          <Text role="heading" type="large" textType="bold" style={styles.centred}>
            {heading}
          </Text>
        )}
        {Boolean(text) && <Text style={styles.centred}>{text}</Text>}
      </View>
    );
  }
  const { mobileNumber, email, orderId, guestToken } = props;
  return (
    <MobileNumberOtpForm
      request={{ mobileNumber, purpose: OtpOriginSource.OTHER, order: { orderId, guestToken } }}
      isOrderConfirmed={props.isOrderConfirmed}
      header={<Header mobileNumber={mobileNumber} email={email} />}
      onSubmitSuccess={onAnswer}
    >
      <Text isQuiet style={styles.centred}>
        {props.deliveryText}
      </Text>
    </MobileNumberOtpForm>
  );
}

/** Hides all but the number's end, because others may see the page of an order. */
function Header({ mobileNumber, email }: Recipient) {
  const { t } = useTranslation();
  const isdCode = PhoneNumberUtils.foreignIsdCodeOf(mobileNumber) || LocaleService.current().isdCode;
  const number = leftToRight(t('myAccount:maskPhone', { isdCode, phoneLastTwo: mobileNumber.slice(-2) }));
  const address = isHybris && email ? maskEmailAddress(email) : '';
  const parts = [
    t('myAccount:enterVerificationCodeNoParam'),
    number,
    t('myAccount:and'),
    leftToRight(address),
    t('myAccount:below'),
  ];
  return (
    <View style={styles.header}>
      <Text type="medium" textType="bold">
        {t('myAccount:otpTopInfoLabel')}
      </Text>
      <Text isQuiet style={styles.centred}>
        {address ? parts.join('') : t('myAccount:enterVerificationCodeWithParam', { number })}
      </Text>
    </View>
  );
}

const styles = createStyles(() => ({
  finalMessage: { gap: 12, paddingVertical: 24 },
  header: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
}));
