import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../../text/Text';
import { DisallowedInputCharacters } from '../DisallowedInputCharacters';
import { FormField } from '../FormField';
import type { FormProps } from '../FormProps';
import { FormTextInput } from '../FormTextInput';
import { FormUtils } from '../FormUtils';
import { useFormProps } from '../useFormProps';
import { fieldRules } from './fieldRules';

const MOST_CHARACTERS = 55;

const nobody = { fullName: '', email: '', note: '' };

export type GiftCardRecipient = typeof nobody;

/** A sent gift card cannot be taken back, so name and e-mail address are required. */
export const giftCardRecipientRules = () => ({
  fullName: fieldRules.fullName('giftCard:nameMissing'),
  email: fieldRules.email('giftCard:emailMissing'),
});

/** The form for a single gift card. */
export const useGiftCardRecipientForm = (
  onSubmit: (recipient: GiftCardRecipient) => unknown,
): FormProps<GiftCardRecipient> =>
  useFormProps({
    initialValues: nobody,
    validate: FormUtils.validate(() => z.object(giftCardRecipientRules())),
    onSubmit,
  });

/** Fields for a gift card's receiver and message. */
export function GiftCardRecipientForm<Values extends GiftCardRecipient>({
  formProps,
}: {
  formProps: FormProps<Values>;
}) {
  const { t } = useTranslation();
  const form = formProps as unknown as FormProps<GiftCardRecipient>;
  const { length } = useWatch({ control: form.control, name: 'note' });
  const count = I18nService.select({
    ltr: `${length} / ${MOST_CHARACTERS}`,
    rtl: `${MOST_CHARACTERS} / ${length}`,
  });
  const name = t('giftCard:recipientName');
  const email = t('giftCard:recipientEmail');
  const note = t('giftCard:writeNote');
  return (
    <View testID="recipientForm">
      <Text role="heading" type="medium" textType="bold" style={styles.title}>
        {t('giftCard:recipientDetails')}
      </Text>
      <FormField label={name}>
        <FormTextInput
          formProps={form}
          name="fullName"
          label={name}
          autoCapitalize="words"
          disallowedCharacters={DisallowedInputCharacters.fullName}
          testID="txtFullName"
        />
      </FormField>
      <FormField label={email}>
        <FormTextInput formProps={form} name="email" inputType="email" label={email} testID="txtEmail" />
      </FormField>
      <FormField label={note} isOptional rightText={count}>
        <FormTextInput
          formProps={form}
          name="note"
          label={note}
          multiline
          maxLength={MOST_CHARACTERS}
          testID="txtWriteANote"
        />
      </FormField>
    </View>
  );
}

const styles = createStyles(() => ({ title: { marginBottom: 12 } }));
