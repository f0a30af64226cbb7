import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { toButtonCase } from './toButtonCase';

interface Props {
  mobileNumber: string;
  otpOriginSource: OtpOrigin;
  onOtherNumber: () => void;
  /** The shopper insists on this number. */
  onSameNumber: () => void;
}

/** Asks whether to move a number here that belongs to another account. */
export function MobileNumberInUse({ mobileNumber, otpOriginSource, onOtherNumber, onSameNumber }: Props) {
  const { t } = useTranslation();
  if (!mobileNumber) return null;
  const isSignUp = otpOriginSource === OtpOriginSource.SIGN_UP;
  const [first, second] = isSignUp
    ? ([
        ['common:createAccountWithDiffMobileNumber', onOtherNumber],
        ['common:createAccountWithSameMobileNumber', onSameNumber],
      ] as const)
    : ([
        ['common:yesUpdateMyMobileNumber', onSameNumber],
        ['common:changeMobileNumber', onOtherNumber],
      ] as const);

  return (
    <View style={styles.view}>
      <Text role="heading" type="large" textType="bold" style={styles.centred}>
        {t(
          isSignUp ? 'common:signUpUpdateYourMobileNumberTitle' : 'common:signInUpdateYourMobileNumberTitle',
        )}
      </Text>
      <Text isQuiet style={styles.centred}>
        {t(isSignUp ? 'common:signUpUpdateYourMobileNumberDesc' : 'common:signInUpdateYourMobileNumberDesc')}
      </Text>
      {!isSignUp && (
        <Text type="medium" textType="bold" style={styles.centred}>
          {phoneText({ phoneNumber: mobileNumber })}
        </Text>
      )}
      <View style={styles.buttons}>
        <Button title={toButtonCase(t(first[0]))} onPress={first[1]} testIdButton="btnNumberInUseFirst" />
        <Button
          type="ghost"
          title={toButtonCase(t(second[0]))}
          onPress={second[1]}
          testIdButton="btnNumberInUseSecond"
        />
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  view: { gap: 12 },
  centred: { textAlign: 'center' },
  buttons: { gap: 12, marginTop: 12 },
}));
