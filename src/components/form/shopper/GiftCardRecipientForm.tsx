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
  return (
    <View testID="recipientForm">
      <Text role="heading" type="medium" textType="bold" style={styles.title}>
        {t('giftCard:recipientDetails')}
      </Text>
      <FormField label={t('giftCard:recipientName')}>
        <FormTextInput
          formProps={form}
          name="fullName"
          autoCapitalize="words"
          disallowedCharacters={DisallowedInputCharacters.fullName}
          testID="txtFullName"
        />
      </FormField>
      <FormField label={t('giftCard:recipientEmail')}>
        <FormTextInput formProps={form} name="email" inputType="email" testID="txtEmail" />
      </FormField>
      <FormField label={t('giftCard:writeNote')} isOptional rightText={count}>
        <FormTextInput
          formProps={form}
          name="note"
          multiline
          maxLength={MOST_CHARACTERS}
          testID="txtWriteANote"
        />
      </FormField>
    </View>
  );
}

const styles = createStyles(() => ({ title: { marginBottom: 12 } }));
