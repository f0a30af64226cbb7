import type { ReactNode } from 'react';
import { useRef } from 'react';
import { View } from 'react-native';
import { z } from 'zod';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import type { FormProps } from '@/components/form/FormProps';
import { FormTextInput, type FormTextInputHandle } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { EmailField } from '@/components/form/shopper/EmailField';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { useFormProps } from '@/components/form/useFormProps';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Collector } from '../models/Collector';

interface Props {
  title?: string;
  /** Replaces the title. */
  heading?: ReactNode;
  /** Initial values. */
  collector?: Partial<Collector>;
  /** Called with the form after each change. The caller then has the submit button. */
  onValueChange?: (form: FormProps<Collector>) => void;
  onSubmitPress?: (collector: Collector) => unknown;
  /** Below the fields. */
  children?: ReactNode;
  /** State and button for confirming the number, where that is required. */
  proof?: { isVerified: boolean; onVerifyPress: () => void };
}

const schema = () =>
  z.object({
    customerName: fieldRules.fullName(),
    mobileNumber: fieldRules.mobileNumber(),
    email: fieldRules.email(),
  });

/** Name, number and e-mail of the person who collects. */
export function ClickCollectContactForm({
  title,
  heading,
  collector: { customerName = '', mobileNumber = '', email = '' } = {},
  onValueChange,
  onSubmitPress,
  children,
  proof,
}: Props) {
  const { t } = useTranslation();
  const number = useRef<FormTextInputHandle>(null);
  const address = useRef<FormTextInputHandle>(null);
  const form = useFormProps<Collector>({
    initialValues: { customerName, mobileNumber: PhoneNumberUtils.numberHere(mobileNumber), email },
    validate: FormUtils.validate(schema),
    onSubmit: (typed) => onSubmitPress?.(typed),
    onUpdate: onValueChange,
  });
  return (
    <View style={styles.form}>
      {heading || (
        <Text role="heading" type="medium" textType="bold">
          {title ?? t('checkOut:whoCollects')}
        </Text>
      )}
      <View>
        <FormField label={t('myAccount:fullName')}>
          <FormTextInput
            formProps={form}
            name="customerName"
            placeholder={t('myAccount:namePlaceholder')}
            autoCapitalize="words"
            autoComplete="name"
            disallowedCharacters={DisallowedInputCharacters.fullName}
            onSubmitEditing={() => number.current?.focus()}
            testID="txtCollectorName"
          />
        </FormField>
        <MobileNumberField
          ref={number}
          formProps={form}
          name="mobileNumber"
          {...proof}
          onSubmitEditing={() => address.current?.focus()}
          testID="txtCollectorNumber"
        />
        <EmailField ref={address} formProps={form} name="email" testID="txtCollectorEmail" />
      </View>
      {children}
      {!onValueChange && (
        <FormButton formProps={form} title={t('common:continue')} testIdButton="btnCollectorSubmit" />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  form: { backgroundColor: colors.white, padding: layout.screenPadding, gap: 16 },
}));
