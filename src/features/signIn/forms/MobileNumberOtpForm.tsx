import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import { maskEmailAddress } from '@/utils/maskEmailAddress';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { toButtonCase } from '../components/toButtonCase';
import { type CodeFormProps, useCodeForm } from './useCodeForm';

export interface MobileNumberOtpFormProps extends CodeFormProps {
  /** Lets the shopper go back to the number. */
  onChangeMobileNumber?: () => void;
  /** The e-mail address that also got the order's code. */
  email?: string;
  otpDeliveryConfirmationInfo?: string;
}

/** Five boxes for the code of a text message, with buttons to check it and to get a new one. */
export function MobileNumberOtpForm(props: MobileNumberOtpFormProps) {
  const { t } = useTranslation();
  const entry = useCodeForm(props);
  const isOrder = props.orderId !== undefined;

  return (
    <View style={styles.form}>
      {isOrder ? <OrderHeader {...props} /> : <Header {...props} />}
      <CodeEntry entry={entry} title={toButtonCase(t(isHybris ? 'myAccount:authVerify' : 'common:verify'))}>
        {isOrder && (
          <Text style={styles.quiet}>
            {props.otpDeliveryConfirmationInfo || t('myAccount:otpDeliveryInfo')}
          </Text>
        )}
      </CodeEntry>
    </View>
  );
}

function Header({ mobileNumber, verifyingDevice, onChangeMobileNumber }: MobileNumberOtpFormProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <Text style={styles.quiet}>{t('myAccount:enterVerificationCode')}</Text>
      <View style={styles.numberRow}>
        <Text type="medium" textType="bold">
          {verifyingDevice ? leftToRight(mobileNumber) : phoneText({ phoneNumber: mobileNumber })}
        </Text>
        {onChangeMobileNumber && (
          <Button
            type="link"
            size="small"
            title={t('myAccount:changeQuestion')}
            onPress={onChangeMobileNumber}
            testIdButton="btnChangeNumber"
          />
        )}
      </View>
    </View>
  );
}

/** Hides all but the number's end, because others may see the page of an order. */
function OrderHeader({ mobileNumber, email }: MobileNumberOtpFormProps) {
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
      <Text style={styles.quiet}>
        {address ? parts.join('') : t('myAccount:enterVerificationCodeWithParam', { number })}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  form: { width: '100%' },
  header: { alignItems: 'center', gap: 4 },
  numberRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  quiet: { color: colors.gray, textAlign: 'center' },
}));
