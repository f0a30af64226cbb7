import { View } from 'react-native';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { AuthScreen } from '../components/AuthScreen';
import { MobileNumberInUse } from '../components/MobileNumberInUse';
import { MobileNumberViewMode as Mode } from '../components/MobileNumberViewMode';
import { ConfirmMobileNumberForm } from '../forms/ConfirmMobileNumberForm';
import { MobileNumberOtpForm } from '../forms/MobileNumberOtpForm';
import { useConfirmNumberScreen } from './useConfirmNumberScreen';

type Verification = ReturnType<typeof useConfirmNumberScreen>['verification'];

/** Adds, confirms or replaces a mobile number, or confirms a phone. */
export function ConfirmMobileNumberScreen() {
  const { title, isLoading, verification, onCloseClick } = useConfirmNumberScreen();
  return (
    <AuthScreen title={title} onClose={onCloseClick} isLoading={isLoading}>
      <CurrentStep {...verification} />
    </AuthScreen>
  );
}

function CurrentStep({ mode, mobileNumber, purpose, verifyingDevice, changeNumber, ...step }: Verification) {
  if (step.finalRefusal) {
    return (
      <Text style={styles.finalRefusal} testID="otpResponse">
        {step.finalRefusal}
      </Text>
    );
  }
  if (step.isSending) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner visible />
      </View>
    );
  }
  if (mode === Mode.MOBILE_IN_USE) {
    return (
      <MobileNumberInUse
        mobileNumber={mobileNumber}
        otpOriginSource={purpose}
        onOtherNumber={changeNumber}
        onSameNumber={step.insistOnNumber}
      />
    );
  }
  if (mode === Mode.CONFIRM_MOBILE) {
    return <ConfirmMobileNumberForm mobileNumber={mobileNumber} requestCode={step.requestCode} />;
  }
  return (
    <MobileNumberOtpForm
      request={{ mobileNumber, purpose, isForDevice: verifyingDevice }}
      resendAfter={step.resendAfter}
      onSubmitSuccess={step.onAnswer}
      onChangeMobileNumber={verifyingDevice ? undefined : changeNumber}
    />
  );
}

const styles = createStyles(() => ({
  finalRefusal: { paddingVertical: 24, textAlign: 'center' },
  waiting: { height: 160 },
}));
