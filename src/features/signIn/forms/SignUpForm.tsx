import { useRef } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormButton } from '@/components/form/FormButton';
import { FormCheckbox } from '@/components/form/FormCheckbox';
import { FormField } from '@/components/form/FormField';
import { FormTextInput, type FormTextInputHandle } from '@/components/form/FormTextInput';
import { DateOfBirthFields } from '@/components/form/shopper/DateOfBirthFields';
import { EmailField } from '@/components/form/shopper/EmailField';
import { NewPasswordField } from '@/components/form/shopper/NewPasswordField';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { FontIcon } from '@/components/text/FontIcon';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ProvedNumberField } from './ProvedNumberField';
import type { useNumberProof } from './useNumberProof';
import { type SignUpFormProps, useSignUpForm } from './useSignUpForm';

interface Props extends SignUpFormProps {
  number: ReturnType<typeof useNumberProof>;
}

/** The form for a new account. */
export function SignUpForm({ number, ...props }: Props) {
  const { t } = useTranslation();
  const { form, isProofNeeded, hasNumber } = useSignUpForm({ ...props, number });
  const { isRegionGCC, fullNameLength } = LocaleService.current();
  const explainPolicy = () =>
    AlertHelper.showAlert(t('myAccount:dataProcessingPolicyTitle'), t('myAccount:dataProcessingPolicy'));
  const email = useRef<FormTextInputHandle>(null);
  const password = useRef<FormTextInputHandle>(null);
  const mobile = useRef<FormTextInputHandle>(null);

  return (
    <>
      <FormField label={t('myAccount:fullName')}>
        <FormTextInput
          formProps={form}
          name="fullName"
          placeholder={t('myAccount:namePlaceholder')}
          autoCapitalize="words"
          autoComplete="name"
          maxLength={fullNameLength}
          disallowedCharacters={DisallowedInputCharacters.fullName}
          onSubmitEditing={() => email.current?.focus()}
          testID="txtFullName"
        />
      </FormField>
      <EmailField
        ref={email}
        formProps={form}
        name="login"
        onSubmitEditing={() => password.current?.focus()}
      />
      <NewPasswordField
        ref={password}
        formProps={form}
        name="password"
        onSubmitEditing={hasNumber ? () => mobile.current?.focus() : undefined}
      />
      {hasNumber && (
        <ProvedNumberField ref={mobile} formProps={form} isProofNeeded={isProofNeeded} number={number} />
      )}
      {isRegionGCC && <DateOfBirthFields formProps={form} />}
      <View style={styles.consents}>
        <FormCheckbox
          formProps={form}
          name="subscribeNewsLetter"
          label={t('myAccount:subscribeNewsLetter')}
          testID="chkNewsletter"
        />
        <View style={styles.consent}>
          <View style={styles.consentText}>
            <FormCheckbox
              formProps={form}
              name="dataProcessingConsent"
              label={t('myAccount:dataProcessingConsent')}
              testID="chkConsent"
            />
          </View>
          <Touchable
            aria-label={t('common:moreInformation')}
            hitSlop={12}
            onPress={explainPolicy}
            testID="btnPolicyInfo"
          >
            <FontIcon name="Info-circle" size={18} color={theme.colors.gray} />
          </Touchable>
        </View>
      </View>
      <FormButton formProps={form} title={t('myAccount:createNewAccount')} />
    </>
  );
}

const styles = createStyles(() => ({
  consents: { gap: 12, marginBottom: 20 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  consentText: { flex: 1 },
}));
