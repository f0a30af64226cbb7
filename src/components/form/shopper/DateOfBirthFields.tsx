import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { DateUtil } from '@/utils/DateUtil';
import { AlertHelper } from '../../notice/AlertHelper';
import { FormDropdown } from '../FormDropdown';
import { FormField } from '../FormField';
import type { FormProps } from '../FormProps';
import { FormUtils } from '../FormUtils';

interface DateOfBirth {
  dateOfBirthDay: string;
  dateOfBirthMonth: string;
}

/** Day and month. A month without the chosen day is refused. */
export function DateOfBirthFields<Values extends DateOfBirth>({
  formProps,
}: {
  formProps: FormProps<Values>;
}) {
  const { t } = useTranslation();
  const form = formProps as unknown as FormProps<DateOfBirth>;
  const [months] = useState(DateUtil.getMonthOptions);
  const month = useWatch({ control: form.control, name: 'dateOfBirthMonth' });

  const checkMonth = (chosen: string) => {
    if (FormUtils.validateDateForMonth(chosen, form)) return;
    form.setFieldValue('dateOfBirthMonth', '');
    AlertHelper.showAlert(t('myAccount:submitErrorTitle'), t('common:validDate'));
  };

  return (
    <FormField label={t('myAccount:dayOfBirth')} isOptional showLabelForAndroid>
      <View style={styles.row}>
        <View style={styles.half}>
          <FormDropdown
            formProps={form}
            name="dateOfBirthDay"
            placeholder={t('common:day')}
            options={DateUtil.getDatesInMonthOptions(month)}
            testID="dateOfBirthDay"
          />
        </View>
        <View style={styles.half}>
          <FormDropdown
            formProps={form}
            name="dateOfBirthMonth"
            placeholder={t('common:month')}
            options={months}
            onChange={(chosen) => checkMonth(String(chosen))}
            testID="dateOfBirthMonth"
          />
        </View>
      </View>
    </FormField>
  );
}

const styles = createStyles(() => ({ row: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } }));
