import type { FieldValues } from 'react-hook-form';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { FormField } from '../FormField';
import { FormTextInput, type FormTextInputProps } from '../FormTextInput';

interface Props<Values extends FieldValues> extends FormTextInputProps<Values> {
  /** True for a confirmed number; undefined where numbers aren't confirmed. */
  isVerified?: boolean;
  /** Called by the button at the field's end: verify, or edit a verified number. */
  onVerifyPress?: () => void;
}

/** Arabic lines would turn the groups of digits around. */
const inOrder = (digits: string): string => `\u2066${digits}\u2069`;

/** A mobile number of the shopper's country, behind its dialling code. */
export function MobileNumberField<Values extends FieldValues>({
  isVerified,
  onVerifyPress,
  ...input
}: Props<Values>) {
  const { t } = useTranslation();
  const { isdCode, phoneNumberLength } = LocaleService.current();
  const state = t(isVerified ? 'myAccount:verified' : 'myAccount:sendVerificationCode');
  return (
    <FormField
      label={t('myAccount:mobileNumber')}
      helpText={isVerified === undefined ? undefined : ` (${state})`}
      helpTextStyle={isVerified && styles.verified}
      testID="lblMobileNumber"
    >
      <FormTextInput
        inputType="phone"
        inputPrefixText={isdCode}
        maxLength={phoneNumberLength}
        placeholder={inOrder(ConfigHelper.getPhoneNumberPlaceHolderCountryWise())}
        isDisabled={isVerified}
        rightButtonTitle={onVerifyPress && t(isVerified ? 'common:edit' : 'myAccount:authVerify')}
        onRightButtonPress={onVerifyPress}
        testID="txtMobileNumber"
        {...input}
      />
    </FormField>
  );
}

const styles = createStyles(({ colors }) => ({ verified: { color: colors.emerald } }));
