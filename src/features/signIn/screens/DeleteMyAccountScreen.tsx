import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { errorAfterChange } from '@/api/errorAfterChange';
import { isWrongPassword } from '@/api/isWrongPassword';
import { Button } from '@/components/button/Button';
import { FormButton } from '@/components/form/FormButton';
import { FormCheckbox } from '@/components/form/FormCheckbox';
import { FormDropdown } from '@/components/form/FormDropdown';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { deleteAccount, loadDeletionReasons } from '@/features/session/services/deleteAccount';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useHasPassword } from '@/features/session/useHasPassword';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { rememberShopperNow } from '@/store/shopperNow';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { AuthScreen } from '../components/AuthScreen';

const CONSEQUENCES: readonly TextKey[] = [
  'myAccount:deletionEndsSignIn',
  'myAccount:deletionRemovesProfile',
  'myAccount:deletionRemovesHistory',
  'myAccount:deletionRemovesVouchers',
];

/** Reasons by the codes that are sent, for back ends without a list. */
const REASONS: Record<string, TextKey> = {
  PRIVACY: 'myAccount:leavingForPrivacy',
  TOO_MANY_MESSAGES: 'myAccount:leavingForMessages',
  DUPLICATE_ACCOUNT: 'myAccount:leavingForOtherAccount',
  NO_LONGER_SHOPPING: 'myAccount:leavingForOtherShops',
  BAD_EXPERIENCE: 'myAccount:leavingForExperience',
  APP_PROBLEMS: 'myAccount:leavingForApp',
  OTHER: 'myAccount:leavingForOther',
};

const schema = () =>
  z.object({
    password: fieldRules.filled('myAccount:requiredPasswordMessage'),
    reasonCode: fieldRules.filled('common:chooseAnOption'),
    isUnderstood: z.literal(true, I18nService.t('myAccount:confirmDeletion')),
  });

const initialValues = { password: '', reasonCode: '', isUnderstood: false };

/** Explains what deleting the account means, and does it. Opened only for accounts that can be deleted now. */
export function DeleteMyAccountScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const profile = useSelector(UserSelector.getUserProfile);
  // The page doesn't wait for the back end's list.
  const loadedReasons = useOptionalData(loadDeletionReasons) ?? [];
  const reasons =
    loadedReasons.length > 0
      ? loadedReasons
      : Object.entries(REASONS).map(([reasonCode, text]) => ({ reasonCode, reason: t(text) }));
  const hasPassword = useHasPassword();
  const form = useFormProps({
    initialValues,
    validate: FormUtils.validate(schema),
    async onSubmit({ password, reasonCode }, formProps) {
      const hasShopperChanged = rememberShopperNow();
      try {
        await deleteAccount(password, reasonCode);
      } catch (error) {
        if (!isWrongPassword(error)) throw errorAfterChange(error);
        formProps.setFieldError('password', t('myAccount:oldPasswordWrong'));
        return;
      }
      // By now another shopper has signed in, whose account isn't deleted.
      if (hasShopperChanged()) return;
      await AuthService.signOut(true);
      AlertHelper.success({ message: t('myAccount:deletionDone') });
    },
  });

  return (
    <AuthScreen title={t('screenTitle:deleteMyAccount')} onClose={navigation.goBack}>
      <View style={styles.view}>
        <Picture
          source={I18nService.select({
            ltr: Images.participatingBrandsEN,
            rtl: Images.participatingBrandsAR,
          })}
          resizeMode="contain"
          style={styles.brands}
        />
        <Text role="heading" type="custom" textType="bold" style={styles.heading}>
          {t('myAccount:deleteAccountHeading')}
        </Text>
        <View style={styles.points}>
          {CONSEQUENCES.map((consequence) => (
            <View key={consequence} style={styles.point}>
              <Text isQuiet>•</Text>
              <Text isQuiet style={styles.words}>
                {t(consequence)}
              </Text>
            </View>
          ))}
        </View>
        {!hasPassword && (
          <View style={styles.choice}>
            <Text>{t('myAccount:deletionNeedsPassword')}</Text>
            <Button
              type="ghost"
              title={t('myAccount:choosePassword')}
              onPress={() =>
                navigation.navigate('authStack', {
                  screen: 'forgotPassword',
                  params: { email: profile?.email },
                })
              }
              testIdButton="btnChoosePassword"
            />
          </View>
        )}
        <FormField label={t('myAccount:password')}>
          <FormTextInput
            formProps={form}
            name="password"
            inputType="password"
            placeholder={t('myAccount:enterPassword')}
            testID="txtPassword"
          />
        </FormField>
        <FormField label={t('myAccount:deletionReason')} showLabelForAndroid>
          <FormDropdown
            formProps={form}
            name="reasonCode"
            placeholder={t('myAccount:chooseReason')}
            options={reasons.map(({ reason, reasonCode }) => ({ label: reason, value: reasonCode }))}
            testID="deletionReason"
          />
        </FormField>
        <View style={styles.terms}>
          <FormCheckbox
            formProps={form}
            name="isUnderstood"
            label={t('myAccount:deletionUnderstood')}
            testID="chkDeletion"
          />
        </View>
        <FormButton
          formProps={form}
          title={t('myAccount:deleteAccount')}
          containerStyle={styles.button}
          testIdButton="btnDeleteAccount"
        />
      </View>
    </AuthScreen>
  );
}

const styles = createStyles(({ colors, viewport }) => ({
  view: { paddingTop: viewport.height * 0.03 },
  brands: { width: '100%', height: 96, marginBottom: 20 },
  heading: { fontSize: ConfigHelper.getLanguage() === 'ar' ? 16 : 18, textAlign: 'center' },
  points: { gap: 8, marginVertical: 20 },
  point: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  choice: { gap: 12, marginBottom: 20 },
  terms: { marginBottom: 20 },
  button: { backgroundColor: colors.errorRed, borderColor: colors.errorRed },
}));
