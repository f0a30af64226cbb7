/*
 * Takes a reset key and a new password, and sends both to the back end. The key comes from the
 * screen's parameters or, if they have none, from a text field shown for it. Either way it is the
 * form's `token` value, so validation and submission work the same. After a success the shopper
 * sees a notice, the screen goes back and the opener is told.
 */
import { useMemo } from 'react';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { NewPasswordField } from '@/components/form/shopper/NewPasswordField';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService.hybris';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AuthScreen } from '../../components/AuthScreen';

/**
 * A function, so no rule is built while the module loads. The rule for `token` also applies when
 * its field is hidden.
 */
const schema = () =>
  z.object({
    token: fieldRules.filled('myAccount:resetKeyMissing'),
    password: fieldRules.newPassword(),
  });

/** Sets a new password, with the key from an e-mail. */
export function ResetPasswordScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { token = '', onCallback } = useParams<'resetPassword'>();
  // Gives the form the same object on every render until the token changes.
  const initialValues = useMemo(() => ({ token, password: '' }), [token]);
  const form = useFormProps({
    initialValues,
    validate: FormUtils.validate(schema),
    // The key is renamed because `token` from the parameters is in scope too, and that one is
    // empty when the shopper has typed the key.
    async onSubmit({ token: key, password }) {
      // A rejection ends the submission here: no notice, no way back and no callback, so the
      // shopper can try again.
      await AuthService.resetPassword(key, password);
      AlertHelper.success({ message: t('myAccount:passwordChanged') });
      navigation.goBack();
      onCallback?.();
    },
  });

  return (
    <AuthScreen title={t('screenTitle:resetPassword')} onClose={navigation.goBack}>
      {token === '' && (
        <FormField label={t('myAccount:resetKey')}>
          <FormTextInput
            formProps={form}
            name="token"
            placeholder={t('myAccount:resetKeyPlaceholder')}
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus
            testID="txtResetKey"
          />
        </FormField>
      )}
      <NewPasswordField formProps={form} name="password" label={t('myAccount:newPassword')} />
      <FormButton formProps={form} title={t('myAccount:savePassword')} />
    </AuthScreen>
  );
}
