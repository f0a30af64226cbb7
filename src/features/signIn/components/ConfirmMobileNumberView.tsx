import { View } from 'react-native';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { createStyles } from '@/theme/createStyles';
import { ConfirmMobileNumberForm } from '../forms/ConfirmMobileNumberForm';
import { MobileNumberOtpForm } from '../forms/MobileNumberOtpForm';
import { MobileNumberInUse } from './MobileNumberInUse';
import { MobileNumberViewMode as Mode } from './MobileNumberViewMode';
import { useNumberVerification, type VerificationProps } from './useNumberVerification';

/** Confirms a mobile number, a phone or an order, on its own screen or inside another. */
export function ConfirmMobileNumberView(props: VerificationProps) {
  const { otpOriginSource = OtpOriginSource.OTHER } = props;
  const { mode, mobileNumber, finalAnswer, verifyingDevice, changeNumber, insistOnNumber, ...verification } =
    useNumberVerification(props);

  if (finalAnswer) {
    return (
      <View style={styles.answer} testID="otpResponse">
        {finalAnswer.heading && (
          <Text role="heading" type="large" textType="bold" style={styles.centred}>
            {finalAnswer.heading}
          </Text>
        )}
        {Boolean(finalAnswer.text) && <Text style={styles.centred}>{finalAnswer.text}</Text>}
      </View>
    );
  }
  if (verification.isSending) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner visible />
      </View>
    );
  }
  if (mode === Mode.MOBILE_IN_USE) {
    return (
      <MobileNumberInUse
        {...{ mobileNumber, otpOriginSource }}
        onOtherNumber={changeNumber}
        onSameNumber={insistOnNumber}
      />
    );
  }
  if (mode === Mode.CONFIRM_MOBILE) {
    return <ConfirmMobileNumberForm {...{ mobileNumber }} requestCode={verification.requestCode} />;
  }
  return (
    <MobileNumberOtpForm
      {...props}
      {...{ mobileNumber, verifyingDevice }}
      resendAfter={verification.resendAfter}
      onSubmitSuccess={verification.onAnswer}
      onChangeMobileNumber={verifyingDevice || props.orderId !== undefined ? undefined : changeNumber}
    />
  );
}

const styles = createStyles(() => ({
  answer: { gap: 12, paddingVertical: 24 },
  centred: { textAlign: 'center' },
  waiting: { height: 160 },
}));
