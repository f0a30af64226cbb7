import { View } from 'react-native';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { useFormProps } from '@/components/form/useFormProps';
import { Unrecorded } from '@/components/wrappers/Unrecorded';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { isFavourites } from '../models/SavedList';
import type { ListResult } from '../services/listCore';

interface Props {
  name?: string;
  action: string;
  /** Shows a refusal beside the field, and keeps the typed text. */
  onSubmit: (name: string) => Promise<ListResult>;
}

const LONGEST = 30;

const schema = () =>
  z.object({
    listName: z
      .string()
      .trim()
      .min(1, I18nService.t('myAccount:listNameMissing'))
      .max(LONGEST, I18nService.t('myAccount:listNameTooLong', { count: LONGEST }))
      .refine((name) => !isFavourites(name), I18nService.t('discovery:listNameExists')),
  });

/** The form for a list's name, used for new lists and for renaming. */
export function ListNameForm({ name = '', action, onSubmit }: Props) {
  const { t } = useTranslation();
  const form = useFormProps({
    initialValues: { listName: name },
    validate: FormUtils.validate(schema),
    async onSubmit({ listName }, { setFieldError }) {
      const { success, message } = await onSubmit(listName.trim());
      if (!success) setFieldError('listName', message);
    },
  });
  return (
    <View style={styles.form}>
      <Unrecorded>
        <FormField label={t('myAccount:listName')}>
          <FormTextInput
            formProps={form}
            name="listName"
            placeholder={t('discovery:listExample')}
            testID="txtListName"
          />
        </FormField>
      </Unrecorded>
      <FormButton formProps={form} title={action} testIdButton="btnListName" />
    </View>
  );
}

const styles = createStyles(() => ({ form: { gap: 16 } }));
