/*
 * Asks for a recipient's name, email and optional note, and counts the characters of the note as
 * they are typed. The values live in the parent's form, which may have further fields as long as
 * it has these three.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormField } from '@/components/form/FormField';
import type { FormProps } from '@/components/form/FormProps';
import { FormTextInput } from '@/components/form/FormTextInput';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/**
 * Used for both the input's maxLength and the counter, so the two agree.
 */
const MOST_CHARACTERS = 55;

export interface Recipient {
  fullName: string;
  email: string;
  note: string;
}

/** Who gets a card, and what is written on it. */
export function GiftCardRecipientForm<Values extends Recipient>({
  formProps,
}: {
  formProps: FormProps<Values>;
}) {
  const { t } = useTranslation();
  // TypeScript cannot relate a form of the generic Values to one of Recipient, hence the step
  // through unknown. Only the three fields of Recipient are used from here on.
  const form = formProps as unknown as FormProps<Recipient>;
  // Watching the note renders this component again when it changes, which keeps the counter
  // current. The note must begin as a string, if only an empty one, because reading length from
  // undefined would throw.
  const { length } = useWatch({ control: form.control, name: 'note' });
  // A note of 12 characters gives "12 / 55" for left-to-right languages and "55 / 12" for
  // right-to-left ones.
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
