import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { EmailField } from '@/components/form/shopper/EmailField';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import type { AddressFormState } from './useAddressForm';
import type { FieldOrder } from './useFieldOrder';

interface Props {
  state: AddressFormState;
  orderProps: FieldOrder;
}

export function ContactFields({ state: { form, kind }, orderProps }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormField label={t('myAccount:fullName')} testID="lblFullName">
        <FormTextInput
          {...orderProps('fullName')}
          formProps={form}
          name="fullName"
          placeholder={t('myAccount:namePlaceholder')}
          autoCapitalize="words"
          autoComplete="name"
          maxLength={LocaleService.current().fullNameLength}
          disallowedCharacters={DisallowedInputCharacters.fullName}
          testID="txtFullName"
        />
      </FormField>
      {kind.hasEmail && <EmailField {...orderProps('email')} formProps={form} name="email" />}
      {kind.isShipping && (
        <MobileNumberField {...orderProps('cellphone')} formProps={form} name="cellphone" />
      )}
    </>
  );
}
