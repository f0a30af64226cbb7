import { useRef } from 'react';
import { Button } from '@/components/button/Button';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput, type FormTextInputHandle } from '@/components/form/FormTextInput';
import { EmailField } from '@/components/form/shopper/EmailField';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { type SignInFormHandlers, useSignInForm } from './useSignInForm';

interface Props extends SignInFormHandlers {
  /** Called with the address typed so far. */
  onForgotPasswordPress: (email: string) => void;
}

/** The shopper's name and password. */
export function SignInForm({ onForgotPasswordPress, ...handlers }: Props) {
  const { t } = useTranslation();
  const { isMobile } = handlers;
  const { form, canUseMobile, isContinue, switchMode } = useSignInForm(handlers);
  const password = useRef<FormTextInputHandle>(null);
  const focusPassword = () => password.current?.focus();
  const explainNames = () => AlertHelper.showAlert('', t('myAccount:signInToolTip'));

  return (
    <>
      {isMobile ? (
        <MobileNumberField
          formProps={form}
          name="mobilenumber"
          placeholder={t('myAccount:validateNumber')}
          autoFocus
          onSubmitEditing={focusPassword}
        />
      ) : (
        <EmailField
          formProps={form}
          name="username"
          autoComplete="username"
          onSubmitEditing={focusPassword}
          onTooltipPress={canUseMobile ? explainNames : undefined}
        />
      )}
      {!isContinue && (
        <FormField label={t('myAccount:password')} containerStyle={styles.password}>
          <FormTextInput
            ref={password}
            formProps={form}
            name="password"
            inputType="password"
            placeholder={t('myAccount:enterPassword')}
            autoFocus={isMobile}
            testID="txtPassword"
          />
        </FormField>
      )}
      <Button
        type="link"
        size="small"
        title={t('myAccount:forgotPassword')}
        onPress={() => {
          onForgotPasswordPress(form.values.username);
          // The shopper may come back with a new password.
          form.resetForm({ ...form.values, password: '' });
        }}
        containerStyle={[styles.forgotten, canUseMobile && styles.atEnd]}
        testIdButton="btnForgotPassword"
      />
      <FormButton formProps={form} title={t(isContinue ? 'common:continue' : 'myAccount:signIn')} />
      {canUseMobile && (
        <Button
          type="link"
          title={t(isMobile ? 'myAccount:useEmailInstead' : 'myAccount:useMobileNumberInstead')}
          {...otherModeIcon(isMobile)}
          onPress={switchMode}
          containerStyle={styles.otherMode}
          testIdButton="btnOtherSignInMode"
        />
      )}
    </>
  );
}

function otherModeIcon(isMobile: boolean) {
  if (!ConfigHelper.isConceptDovrin())
    return { icon: isMobile ? 'at-mark' : 'telephone', iconSize: 18 } as const;
  return { image: isMobile ? Images.loginEmailIconDV : Images.loginMobileIconDV, iconSize: 22 };
}

const styles = createStyles(() => ({
  password: { marginBottom: 8 },
  forgotten: { alignSelf: 'flex-start', paddingHorizontal: 0, marginBottom: 16 },
  atEnd: { alignSelf: 'flex-end' },
  otherMode: { alignSelf: 'center', marginTop: 12, minHeight: 44 },
}));
