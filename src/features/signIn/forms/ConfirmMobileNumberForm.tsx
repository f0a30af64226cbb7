import { View } from 'react-native';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { useFormProps } from '@/components/form/useFormProps';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { toButtonCase } from '../components/toButtonCase';

interface Props {
  mobileNumber: string;
  /** Sends a code to the number; resolves to the reason if it was refused, else to "". */
  requestCode: (mobileNumber: string) => Promise<string>;
}

const schema = () => z.object({ mobileNumber: fieldRules.mobileNumber() });

/** Asks for the number that gets a code. */
export function ConfirmMobileNumberForm({ mobileNumber, requestCode }: Props) {
  const { t } = useTranslation();
  const form = useFormProps({
    // The field is for numbers of this country.
    initialValues: { mobileNumber: PhoneNumberUtils.numberHere(mobileNumber) },
    validate: FormUtils.validate(schema),
    async onSubmit(values, formProps) {
      const refusal = await requestCode(values.mobileNumber);
      if (refusal) formProps.setFieldError('root', refusal);
    },
  });
  return (
    <View style={styles.form}>
      <Text style={styles.lead}>{t('myAccount:confirmNumberLead')}</Text>
      <MobileNumberField
        formProps={form}
        name="mobileNumber"
        autoFocus
        onSubmitEditing={() => form.handleSubmit()}
      />
      <FormButton formProps={form} title={toButtonCase(t('common:update'))} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  form: { width: '100%' },
  lead: { color: colors.gray, textAlign: 'center', marginBottom: 20 },
}));
