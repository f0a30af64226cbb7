import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CodeEntry } from '@/components/form/shopper/CodeEntry';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import { toButtonCase } from '../components/toButtonCase';
import { type CodeFormProps, useCodeForm } from './useCodeForm';

interface Props extends CodeFormProps {
  /** Lets the shopper go back to the number. */
  onChangeMobileNumber?: () => void;
  /** Replaces the number that the code was sent to. */
  header?: ReactNode;
  children?: ReactNode;
}

/** Five boxes for the code of a text message, with buttons to check it and to get a new one. */
export function MobileNumberOtpForm({ header, children, ...props }: Props) {
  const { t } = useTranslation();
  const entry = useCodeForm(props);
  return (
    <View style={styles.form}>
      {header ?? <Header {...props} />}
      <CodeEntry entry={entry} title={toButtonCase(t(isHybris ? 'myAccount:authVerify' : 'common:verify'))}>
        {children}
      </CodeEntry>
    </View>
  );
}

function Header({ request: { mobileNumber, isForDevice }, onChangeMobileNumber }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <Text isQuiet style={styles.centred}>
        {t('myAccount:enterVerificationCode')}
      </Text>
      <View style={styles.numberRow}>
        <Text type="medium" textType="bold">
          {isForDevice ? leftToRight(mobileNumber) : phoneText({ phoneNumber: mobileNumber })}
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

const styles = createStyles(() => ({
  form: { width: '100%' },
  header: { alignItems: 'center', gap: 4 },
  numberRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
}));
