import { useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormRadioGroup } from '@/components/form/FormRadioGroup';
import { FormTextInput, type FormTextInputHandle } from '@/components/form/FormTextInput';
import { DateOfBirthFields } from '@/components/form/shopper/DateOfBirthFields';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { FormPage } from '../components/FormPage';
import { numberParts } from '../profile/profileValues';
import { useProfileForm } from '../profile/useProfileForm';
import { AccountService } from '../services/AccountService';

/** Tells whether a new number is also that of the membership. */
const hasMembershipNote = (): boolean =>
  isHybris ? ConfigHelper.shouldEnableProfileLoyaltyChanges() : !ConfigHelper.isConceptVoltari();

/** The shopper's name and contact details. */
export function EditProfileInfoScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const form = useProfileForm();
  const profile = useSelector(UserSelector.getUserProfile);
  const error = useSelector(UserSelector.getUserProfileError);
  const storedNumber = numberParts(profile?.mobileNumber);
  const typedNumber = useWatch({ control: form.control, name: 'mobileNumber' });
  const lastName = useRef<FormTextInputHandle>(null);
  const { isRegionGCC, isdCode } = LocaleService.current();
  const { male, female } = AccountService.genders;

  return (
    <FormPage title={t('myAccount:accountPersonalInformation')}>
      <StateAwareComponent
        error={profile ? '' : error}
        onErrorPress={() => dispatch(UserActions.fetchUserProfile())}
        loading={!profile}
        renderComponent={
          <>
            <FormField label={t('common:firstName')}>
              <FormTextInput
                formProps={form}
                name="firstName"
                autoComplete="given-name"
                autoCapitalize="words"
                onSubmitEditing={() => lastName.current?.focus()}
                testID="txtFirstName"
              />
            </FormField>
            <FormField label={t('common:lastName')}>
              <FormTextInput
                ref={lastName}
                formProps={form}
                name="lastName"
                autoComplete="family-name"
                autoCapitalize="words"
                testID="txtLastName"
              />
            </FormField>
            {isRegionGCC && <DateOfBirthFields formProps={form} />}
            <FormField label={t('common:gender')} showLabelForAndroid>
              <FormRadioGroup
                formProps={form}
                name="gender"
                options={[
                  { label: t('common:male'), value: male },
                  { label: t('common:female'), value: female },
                ]}
              />
            </FormField>
            <FormField label={t('myAccount:email')}>
              <FormTextInput formProps={form} name="email" inputType="email" isDisabled testID="txtEmail" />
            </FormField>
            {isRegionGCC && (
              <>
                <MobileNumberField
                  formProps={form}
                  name="mobileNumber"
                  inputPrefixText={typedNumber === storedNumber.number ? storedNumber.isdCode : isdCode}
                  isDisabled={ConfigHelper.isPhoneFieldDisabledInProfile()}
                />
                {hasMembershipNote() && (
                  <Text type="small" style={styles.note}>
                    {t('myAccount:loyaltyTextProfile')}
                  </Text>
                )}
              </>
            )}
            <FormButton formProps={form} title={t('myAccount:updateProfile')} />
          </>
        }
      />
    </FormPage>
  );
}

const styles = createStyles(({ colors }) => ({ note: { color: colors.gray, marginBottom: 20 } }));
