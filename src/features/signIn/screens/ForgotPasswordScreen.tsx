import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { Button } from '@/components/button/Button';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import { EmailField } from '@/components/form/shopper/EmailField';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormProps } from '@/components/form/useFormProps';
import { Text } from '@/components/text/Text';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { AuthScreen } from '../components/AuthScreen';

const schema = () => z.object({ email: fieldRules.email('myAccount:enterEmailAddress') });

/** Sends a link for a new password. It never reveals whether an account exists. */
export function ForgotPasswordScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const [address, setAddress] = useState('');
  const { email: initialEmail = '' } = useParams<'forgotPassword'>();
  const form = useFormProps({
    initialValues: { email: initialEmail },
    validate: FormUtils.validate(schema),
    async onSubmit({ email }, formProps) {
      try {
        await AuthService.forgotPassword(email);
        setAddress(email);
      } catch {
        formProps.setFieldError('root', t('common:genericError'));
      }
    },
  });

  return (
    <AuthScreen title={t('screenTitle:forgotPassword')} onClose={navigation.goBack}>
      {address ? (
        <View style={styles.sent} testID="passwordLinkSent">
          <Text role="heading" type="large" textType="bold" style={styles.centred}>
            {t('myAccount:resetLinkSentTitle')}
          </Text>
          <Text style={styles.centred}>{t('myAccount:resetLinkSentMessage', { email: address })}</Text>
          {isHybris && (
            <Button
              title={t('myAccount:enterResetKey')}
              onPress={() => navigation.navigate('resetPassword', { onCallback: navigation.goBack })}
              testIdButton="btnEnterResetKey"
            />
          )}
          <Button
            type="ghost"
            title={t(isSignedIn ? 'common:back' : 'myAccount:backToSignIn')}
            onPress={navigation.goBack}
            testIdButton="btnBackToSignIn"
          />
        </View>
      ) : (
        <>
          <Text style={styles.lead}>{t('myAccount:forgotPasswordLead')}</Text>
          <EmailField formProps={form} name="email" autoFocus onSubmitEditing={() => form.handleSubmit()} />
          <FormButton formProps={form} title={t('myAccount:sendResetLink')} />
        </>
      )}
    </AuthScreen>
  );
}

const styles = createStyles(({ colors }) => ({
  lead: { color: colors.gray, marginBottom: 20 },
  sent: { gap: 16, paddingTop: 24 },
  centred: { textAlign: 'center' },
}));
