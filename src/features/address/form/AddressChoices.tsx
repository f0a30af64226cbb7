import { FormCheckbox } from '@/components/form/FormCheckbox';
import { FormField } from '@/components/form/FormField';
import { FormRadioGroup } from '@/components/form/FormRadioGroup';
import { useTranslation } from '@/i18n/useTranslation';
import { addressTypes } from '../book/addressTypes';
import type { AddressFormState } from './useAddressForm';

/** Type of the address. Only members can have a default address. */
export function AddressChoices({ state: { form, kind, isSignedIn } }: { state: AddressFormState }) {
  const { t } = useTranslation();
  if (!kind.isShipping) return null;
  return (
    <>
      <FormField label={t('myAccount:addressType')} showLabelForAndroid>
        <FormRadioGroup formProps={form} name="addressType" options={addressTypes()} />
      </FormField>
      {isSignedIn && (
        <FormField>
          <FormCheckbox formProps={form} name="defaultAddress" label={t('checkOut:defaultAddress')} />
        </FormField>
      )}
    </>
  );
}
