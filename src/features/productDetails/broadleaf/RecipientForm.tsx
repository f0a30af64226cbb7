import { View } from 'react-native';
import { z } from 'zod';
import { FormField } from '@/components/form/FormField';
import type { FormProps } from '@/components/form/FormProps';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormProps } from '@/components/form/useFormProps';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

const nobody = { fullName: '', email: '', note: '' };

/** Who gets a gift card, and what is written on it. */
export type Recipient = typeof nobody;

const schema = () =>
  z.object({ fullName: fieldRules.fullName(), email: fieldRules.email(), note: z.string() });

export const useRecipientForm = (onSubmit: (recipient: Recipient) => unknown): FormProps<Recipient> =>
  useFormProps({ initialValues: nobody, validate: FormUtils.validate(schema), onSubmit });

export function RecipientForm({ form }: { form: FormProps<Recipient> }) {
  const { t } = useTranslation();
  const name = t('discovery:recipientName');
  const email = t('discovery:recipientEmail');
  const note = t('discovery:recipientNote');
  return (
    <View style={styles.block} testID="recipientForm">
      <Text role="heading" textType="bold">
        {t('discovery:recipient')}
      </Text>
      <FormField label={name}>
        <FormTextInput formProps={form} name="fullName" label={name} testID="txtRecipientName" />
      </FormField>
      <FormField label={email}>
        <FormTextInput
          formProps={form}
          name="email"
          inputType="email"
          label={email}
          testID="txtRecipientEmail"
        />
      </FormField>
      <FormField label={note}>
        <FormTextInput formProps={form} name="note" label={note} maxLength={200} testID="txtRecipientNote" />
      </FormField>
    </View>
  );
}

const styles = createStyles(() => ({ block: { gap: 12 } }));
