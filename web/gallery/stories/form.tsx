import { Watch } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormButton } from '@/components/form/FormButton';
import { FormCheckbox } from '@/components/form/FormCheckbox';
import { FormDropdown } from '@/components/form/FormDropdown';
import { FormField } from '@/components/form/FormField';
import { FormRadioGroup } from '@/components/form/FormRadioGroup';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { PasswordStrengthIndicator } from '@/components/form/PasswordStrengthIndicator';
import { useFormProps } from '@/components/form/useFormProps';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { DateUtil } from '@/utils/DateUtil';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

const { t } = I18nService;

const schema = () =>
  z.object({
    fullName: z
      .string()
      .min(1, t('myAccount:namePlaceholder'))
      .regex(FormUtils.fullnameRegex, t('myAccount:validateFullName')),
    email: z.email(t('myAccount:validEmailMessage')),
    password: z.string().min(6, t('myAccount:minLengthPasswordMessage')),
    mobileNumber: z
      .string()
      .regex(PhoneNumberUtils.getPhoneNumberRegex(), t('myAccount:validateNumericValue'))
      .regex(FormUtils.numberRegex, t('myAccount:validateNumberWithoutZero')),
    month: z.string().min(1, t('common:chooseAnOption')),
    gender: z.string().min(1, t('common:chooseAnOption')),
    consent: z.literal(true, t('myAccount:qrtConsentPolicyReq')),
  });

const initialValues = {
  fullName: '',
  email: '',
  password: '',
  mobileNumber: '',
  city: 'dxb',
  day: '05',
  month: '',
  gender: '',
  note: '',
  consent: false,
};

/** A complete form, as shoppers see it. */
export default function SignUp() {
  const { isdCode, phoneNumberLength } = LocaleService.current();
  const form = useFormProps({
    initialValues,
    validate: FormUtils.validate(schema),
    onSubmit: async () => {
      await new Promise((resolve) => setTimeout(resolve, 1500));
      throw new Error(t('myAccount:signUpAccountExists'));
    },
  });
  return (
    <>
      <FormField label={t('myAccount:fullName')}>
        <FormTextInput
          formProps={form}
          name="fullName"
          label={t('myAccount:fullName')}
          placeholder={t('myAccount:namePlaceholder')}
          autoCapitalize="words"
          autoComplete="name"
          disallowedCharacters={DisallowedInputCharacters.fullName}
        />
      </FormField>
      <FormField label={t('myAccount:email')}>
        <FormTextInput
          formProps={form}
          name="email"
          inputType="email"
          label={t('myAccount:email')}
          placeholder={t('myAccount:enterEmail')}
        />
      </FormField>
      <FormField label={t('myAccount:password')}>
        <FormTextInput
          formProps={form}
          name="password"
          inputType="password"
          autoComplete="new-password"
          label={t('myAccount:password')}
          placeholder={t('myAccount:enterPassword')}
          disallowedCharacters={DisallowedInputCharacters.password}
        />
        <Watch
          control={form.control}
          name="password"
          render={(password) => <PasswordStrengthIndicator password={password} />}
        />
      </FormField>
      <FormField label={t('myAccount:mobileNumber')} helpText={` (${t('myAccount:sendVerificationCode')})`}>
        <FormTextInput
          formProps={form}
          name="mobileNumber"
          inputType="phone"
          inputPrefixText={isdCode}
          maxLength={phoneNumberLength}
          label={t('myAccount:mobileNumber')}
          placeholder="501234567"
          rightButtonTitle={t('myAccount:authVerify')}
          onRightButtonPress={() => form.setFieldTouched('mobileNumber')}
        />
      </FormField>
      <FormField label={t('myAccount:emirate')}>
        <FormDropdown
          formProps={form}
          name="city"
          placeholder={t('myAccount:emirate')}
          options={[
            { label: 'Dubai', value: 'dxb' },
            { label: 'Sharjah', value: 'shj' },
          ]}
        />
      </FormField>
      <FormField label={t('myAccount:dayOfBirth')} isOptional showLabelForAndroid>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <View style={{ flex: 1 }}>
            <FormDropdown
              formProps={form}
              name="day"
              placeholder={t('common:day')}
              options={DateUtil.getDatesInMonthOptions()}
            />
          </View>
          <View style={{ flex: 2 }}>
            <FormDropdown
              formProps={form}
              name="month"
              placeholder={t('common:month')}
              options={DateUtil.getMonthOptions()}
            />
          </View>
        </View>
      </FormField>
      <FormField label={t('common:gender')} showLabelForAndroid>
        <FormRadioGroup
          formProps={form}
          name="gender"
          options={[
            { label: t('common:male'), value: 'MALE' },
            { label: t('common:female'), value: 'FEMALE' },
          ]}
        />
      </FormField>
      <FormField label={t('common:area')}>
        <FormTextInput formProps={form} name="note" label={t('common:area')} multiline />
      </FormField>
      <FormCheckbox formProps={form} name="consent" label={t('myAccount:dataProcessingConsent')} />
      <FormButton
        formProps={form}
        title={t('myAccount:createNewAccount')}
        containerStyle={{ marginTop: 16 }}
      />
    </>
  );
}
