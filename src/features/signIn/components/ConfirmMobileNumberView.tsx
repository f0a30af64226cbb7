/*
 * Picks the one view that fits the state of a number verification and hands it the verification's
 * own actions. The order of the checks matters: a final refusal hides everything else, sending
 * comes next, and only then does the mode count. The component holds no state, so the view changes
 * when the verification passed in does.
 */
import { View } from 'react-native';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { ConfirmMobileNumberForm } from '../forms/ConfirmMobileNumberForm';
import { MobileNumberOtpForm } from '../forms/MobileNumberOtpForm';
import { MobileNumberInUse } from './MobileNumberInUse';
import { MobileNumberViewMode as Mode } from './MobileNumberViewMode';
import type { NumberVerification } from './useNumberVerification';

/** The current step of confirming a number or a phone. */
export function ConfirmMobileNumberView({ verification }: { verification: NumberVerification }) {
  const { purpose, mode, mobileNumber, verifyingDevice, changeNumber } = verification;
  if (verification.finalRefusal) {
    return (
      <Text style={styles.finalRefusal} testID="otpResponse">
        {verification.finalRefusal}
      </Text>
    );
  }
  // The spinner takes the place of the form, which is unmounted; whatever it kept in its own state
  // is gone when it returns.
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
        {...{ mobileNumber }}
        otpOriginSource={purpose}
        onOtherNumber={changeNumber}
        onSameNumber={verification.insistOnNumber}
      />
    );
  }
  if (mode === Mode.CONFIRM_MOBILE) {
    return <ConfirmMobileNumberForm {...{ mobileNumber }} requestCode={verification.requestCode} />;
  }
  // Reached for the modes not handled above. While a device is being verified, the form gets no
  // callback for changing the number.
  return (
    <MobileNumberOtpForm
      {...{ mobileNumber, verifyingDevice }}
      otpOriginSource={purpose}
      resendAfter={verification.resendAfter}
      onSubmitSuccess={verification.onAnswer}
      onChangeMobileNumber={verifyingDevice ? undefined : changeNumber}
    />
  );
}

const styles = createStyles(() => ({
  finalRefusal: { paddingVertical: 24, textAlign: 'center' },
  waiting: { height: 160 },
}));
