import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { NewPasswordField } from '@/components/form/shopper/NewPasswordField';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';
import { FormPage } from '../components/FormPage';
import { AccountService } from '../services/AccountService';
import { changePassword } from '../services/changePassword';
import { showFailureIfLeft } from '../showFailureIfLeft';

const initialValues = { old: '', next: '', again: '' };

const schema = ({ next }: typeof initialValues) =>
  z.object({
    old: fieldRules.filled('myAccount:requiredPasswordMessage'),
    next: fieldRules.newPassword(),
    again: z.literal(next, I18nService.t('myAccount:passwordsDiffer')),
  });

/** Changes the password, for shoppers who know the present one. */
export function ChangePasswordScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const form = useFormProps({
    initialValues,
    validate: FormUtils.validate(schema),
    async onSubmit({ old, next }, formProps) {
      const hasShopperChanged = rememberShopperNow();
      try {
        await changePassword(old, next);
      } catch (error) {
        if (showFailureIfLeft(navigation, hasShopperChanged, 'myAccount:passwordNotChanged')) return;
        if (AccountService.isWrongPassword(error)) {
          formProps.setFieldError('old', t('myAccount:oldPasswordWrong'));
        } else FormUtils.handleFormError(error, formProps);
        return;
      }
      if (hasShopperChanged()) return;
      AlertHelper.success({ message: t('myAccount:passwordChanged') });
      // A shopper who has left the page stays where they are.
      if (navigation.isFocused()) navigation.goBack();
    },
  });

  return (
    <FormPage title={t('myAccount:accountChangeYourPassword')}>
      <FormField label={t('myAccount:oldPassword')}>
        <FormTextInput
          formProps={form}
          name="old"
          inputType="password"
          autoComplete="current-password"
          testID="txtOldPassword"
        />
      </FormField>
      <NewPasswordField formProps={form} name="next" label={t('myAccount:newPassword')} />
      <FormField label={t('myAccount:repeatPassword')}>
        <FormTextInput
          formProps={form}
          name="again"
          inputType="password"
          autoComplete="new-password"
          testID="txtRepeatPassword"
        />
      </FormField>
      <FormButton formProps={form} title={t('myAccount:savePassword')} />
    </FormPage>
  );
}
